namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>What a cell is made of on one page of the book: its flap, its walls and its scraps. All of it stands in the cell's template.</summary>
public sealed class ExploreNodeModel : Component
{
    private const float OpenTime = 0.42f;
    private const float OpenAngle = 125;

    /// <summary>Picks among the page's pictures; the same for a cell whenever it is shown.</summary>
    private int variant;

    /// <summary>The far edge of the flap, about which it folds back.</summary>
    public SceneObject Hinge { get; set; } = null!;

    public Picture Flap { get; set; } = null!;

    public Sprite?[] Flaps { get; set; } = [];

    public Sprite?[] Walls { get; set; } = [];

    public Template Wall { get; set; } = null!;

    /// <summary>Thrown up where something leaves the cell.</summary>
    public Template Scraps { get; set; } = null!;

    public string Sound { get; set; } = "";

    public void Dress(GridData cell)
    {
        variant = new SeededRandom((cell.x * 100) + cell.y + (PlayerData.Instance.Floor.level * 10_000)).Next(0, int.MaxValue);
        Flap.Sprite = Flaps[variant % Flaps.Length];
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
        SceneObject wall = Wall.Make("Wall", Object);
        Picture picture = wall.Get<Picture>()!;
        picture.Sprite = Walls[variant / Flaps.Length % Walls.Length];
        return wall;
    }

    public void ThrowScraps() => Scraps.Copy(Object).Destroy(1.5f);

    private void Fold(float share)
    {
        Hinge.LocalAngles = new Vector3(0, 0, -OpenAngle * share);
        Flap.Alpha = float.Min(1, 3 * (1 - share));
    }
}
