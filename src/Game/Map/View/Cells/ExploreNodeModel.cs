namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;
using Dusmere.QellData;
using SkiaSharp;

/// <summary>What a cell is made of on one page of the book: its flap, its walls and its scraps. All of it stands in the cell's template.</summary>
public sealed class ExploreNodeModel : Component
{
    private const float OpenTime = 0.42f;
    private const float OpenAngle = 125;

    /// <summary>Picks among the page's walls; the same for a cell whenever it is shown.</summary>
    private int variant;

    /// <summary>The far edge of the flap, about which it folds back.</summary>
    public SceneObject Hinge { get; set; } = null!;

    public Picture Flap { get; set; } = null!;

    /// <summary>One picture over the whole map, of which every flap is a piece.</summary>
    public Sprite Cover { get; set; } = null!;

    public Sprite?[] Walls { get; set; } = [];

    /// <summary>Walls stand in the shade, so that the eye goes to what can be visited.</summary>
    public Color WallColor { get; set; } = Color.White;

    public Template Wall { get; set; } = null!;

    /// <summary>Thrown up where something leaves the cell.</summary>
    public Template EffectMonsterDisappear { get; set; } = null!;

    public string Sound { get; set; } = "";

    public void Dress(GridData cell, Mapdata map)
    {
        variant = new SeededRandom((cell.x * 100) + cell.y + (PlayerData.Instance.Floor.level * 10_000)).Next(0, int.MaxValue);
        var (width, height) = (Cover.Source.Width / map.height, Cover.Source.Height / map.width);
        var piece = SKRect.Create(Cover.Source.Right - ((cell.y + 1) * width), Cover.Source.Bottom - ((cell.x + 1) * height), width, height);
        Flap.Sprite = new Sprite(Cover.Name, Cover.Image, piece, Picture.UnitsPerSpace, Picture.UnitsPerSpace) { PivotY = 1 };
    }

    public void ShowFog()
    {
        Hinge.StopTweens();
        Fold(0);
        Hinge.SetActive(true);
    }

    public void ShowTerrain() => Hinge.SetActive(false);

    public void FogDisappear(float volume, float delay) => Tweens.Run(OpenTime, Fold)
        .SetEase(Ease.OutQuad)
        .SetTarget(Hinge)
        .SetDelay(delay)
        .OnStart(() => AudioManager.ShotWithVolume(Sound, volume, Object.Position))
        .OnComplete(ShowTerrain);

    public SceneObject MakeWall()
    {
        var wall = Wall.Make("Wall", Object);
        var picture = wall.Get<Picture>()!;
        picture.Sprite = Walls[variant % Walls.Length];
        picture.Color = WallColor;
        return wall;
    }

    public void ThrowScraps() => EffectMonsterDisappear.Copy(Object).Destroy(1.5f);

    private void Fold(float share)
    {
        Hinge.LocalAngles = new Vector3(0, 0, -OpenAngle * share);
        Flap.Alpha = float.Min(1, 3 * (1 - share));
    }
}
