namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>The run's hero, alive in a window: his figure stands far from everything else, and a camera of its own films him.</summary>
public sealed class PlayerPortrait : RawImage
{
    private const int Sharpness = 384;
    private const float GrowTime = 1;

    private static readonly Vector3 FarAway = new(5000, 0, 0);

    /// <summary>The height of what is seen, in units of space; his feet stand at the lower edge.</summary>
    public float Height { get; set; } = 3.4f;

    protected override void OnStarted()
    {
        var stage = new SceneObject("Portrait") { Position = FarAway };
        var hero = HeroFigures.Make(PlayerData.Instance.Job, stage);
        hero.LocalScale = new Vector3(0.8f);
        hero.ScaleTo(1, GrowTime).SetEase(Ease.OutBack);

        var camera = new SceneObject("PlayerCamera", stage) { LocalPosition = new Vector3(0, Height * 0.46f, -10) }.Add<Camera>();
        (camera.IsFlat, camera.FlatHeight, camera.Far) = (true, Height, 20);
        camera.Target = Picture = new PictureTarget(Sharpness, Sharpness);
        AtEnd(() =>
        {
            stage.OrNone()?.Destroy();
            Picture.Dispose();
        });
    }
}
