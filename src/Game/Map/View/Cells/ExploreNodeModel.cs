namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;
using Dusmere.QellData;
using SkiaSharp;

/// <summary>
/// What a cell is made of on one page of the book: its walls, its scraps, and the flap that covers it. How the flap leaves and
/// what comes up from under it stands in the page's template, so that every page opens in a way of its own.
/// </summary>
public sealed class ExploreNodeModel : Component
{
    private const float OpenTime = 0.42f;

    /// <summary>What stands on a cell comes up when the flap is out of the way.</summary>
    private const float AfterFlap = 0.14f;

    /// <summary>Cells that open together share one volume. Where many do, they throw nothing up.</summary>
    private const float VolumeOfFew = 0.15f;

    private BookPage page = null!;
    private Vector3 place;

    /// <summary>Picks among the page's walls; the same for a cell whenever it is shown.</summary>
    private int variant;

    /// <summary>The far edge of the flap, about which it folds back.</summary>
    public SceneObject Hinge { get; set; } = null!;

    public Picture Flap { get; set; } = null!;

    /// <summary>One picture over the whole map, of which every flap is a piece; none for a page without fog.</summary>
    public Sprite? Cover { get; set; }

    /// <summary>The degrees by which a leaving flap folds back.</summary>
    public float Fold { get; set; }

    /// <summary>Where a leaving flap is carried to.</summary>
    public Vector3 Drift { get; set; }

    /// <summary>The degrees by which a leaving flap turns.</summary>
    public float Spin { get; set; }

    /// <summary>The part of its size that a leaving flap loses.</summary>
    public float Shrink { get; set; }

    /// <summary>How deep the ground lies under the fog. It rises with what stands on it; at 0 only that stands up.</summary>
    public float Depth { get; set; }

    public Template Ground { get; set; } = null!;

    /// <summary>What a leaving flap throws up; can be none.</summary>
    public Template? Trace { get; set; }

    public Sprite?[] Walls { get; set; } = [];

    /// <summary>Walls stand in the shade, so that the eye goes to what can be visited.</summary>
    public Color WallColor { get; set; } = Color.White;

    public Template Wall { get; set; } = null!;

    /// <summary>Thrown up where something leaves the cell.</summary>
    public Template EffectMonsterDisappear { get; set; } = null!;

    public string Sound { get; set; } = "";

    public void Dress(GridData cell, Mapdata map, BookPage book)
    {
        (page, place) = (book, Hinge.LocalPosition);
        variant = new SeededRandom((cell.x * 100) + cell.y + (PlayerData.Instance.Floor.level * 10_000)).Next(0, int.MaxValue);
        Hinge.SetActive(Cover is not null);
        if (Cover is not null)
        {
            var (width, height) = (Cover.Source.Width / map.height, Cover.Source.Height / map.width);
            var piece = SKRect.Create(
                Cover.Source.Right - ((cell.y + 1) * width),
                Cover.Source.Bottom - ((cell.x + 1) * height),
                width,
                height);
            Flap.Sprite = new Sprite(Cover.Name, Cover.Image, piece, Picture.UnitsPerSpace, Picture.UnitsPerSpace) { PivotY = 1 };
        }
    }

    public void ShowFog()
    {
        Hinge.StopTweens();
        Leave(0);
        Hinge.SetActive(Cover is not null);
    }

    public void ShowTerrain() => Hinge.SetActive(false);

    /// <summary>Opens the fog, and brings up what stands under it.</summary>
    public void FogDisappear(float volume, float delay, SceneObject? content)
    {
        if (Cover is null)
        {
            return;
        }

        Tweens.Run(OpenTime, Leave)
            .SetEase(Ease.OutQuad).SetTarget(Hinge).SetDelay(delay)
            .OnStart(() => StartLeaving(volume)).OnComplete(ShowTerrain);
        if (Depth > 0)
        {
            RaiseGround(delay + AfterFlap);
            content?.Rise(Depth, delay + AfterFlap);
        }
        else
        {
            content?.StandUp(delay + AfterFlap);
        }
    }

    public SceneObject MakeWall()
    {
        var wall = Wall.Make("Wall", Object);
        var picture = wall.Get<Picture>()!;
        picture.Sprite = Walls[variant % Walls.Length];
        picture.Color = WallColor;
        return wall;
    }

    public void ThrowScraps() => EffectMonsterDisappear.Copy(Object).Destroy(1.5f);

    private void StartLeaving(float volume)
    {
        AudioManager.ShotWithVolume(Sound, volume, Object.Position);
        if (volume > VolumeOfFew)
        {
            Trace?.Copy(Object).Destroy(1.5f);
        }
    }

    private void Leave(float share)
    {
        Hinge.LocalAngles = new Vector3(0, Spin * share, -Fold * share);
        Hinge.LocalPosition = place + (Drift * share);
        Hinge.LocalScale = new Vector3(1 - (Shrink * share));
        Flap.Alpha = float.Min(1, 3 * (1 - share));
    }

    private void RaiseGround(float delay)
    {
        var ground = Ground.Copy(Object);
        var patch = ground.GetBelow<Picture>()!;
        (patch.Sprite, patch.Color) = (page.PrintUnder(Object.Position), page.Print.Color);
        patch.Object.Rise(Depth, delay);
        ground.Destroy(delay + PaperMoves.RiseTime);
    }
}
