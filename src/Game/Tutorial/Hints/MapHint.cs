namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>
/// The first hint on the map. Who has done what it says won't see it again, and it makes room for a hero who stands under it.
/// </summary>
public sealed class MapHint : PlayerGuideViewController, IFrameHook
{
    private const float FadeTime = 0.15f;

    /// <summary>From the middle of a cell to that of the house on it, and half the size of a house, in units of the screen.</summary>
    private static readonly Vector2 House = new(0, 32), HalfHouse = new(48, 52);

    public SceneObject Slip { get; set; } = null!;

    public AlphaGroup Sight { get; set; } = null!;

    public void OnFrame()
    {
        if (MapGenerator.Instance is not { Visit: not null } map)
        {
            return;
        }

        if (map.View.IsDragged)
        {
            PassPoint();
        }

        bool isFree = !Covers(map);
        float step = Time.Delta / FadeTime;
        Sight.Alpha += float.Clamp((isFree ? 1 : 0) - Sight.Alpha, -step, step);
        Sight.TakesPointer = isFree;
    }

    protected override void OnStarted() => GameLoop.Current.Scenes.Find<MapGuidePanel>()?.BtnGuide.Click.Add(PassPoint);

    private bool Covers(MapGenerator map)
    {
        var pixel = map.View.Get<Camera>()!.WorldToScreen(MapGenerator.GetNodePos(map.Visit.Here));
        float units = Screen.Current.PixelsPerUnit;
        return InputScript.PlaceOf(Slip) is { } slip
            && Vector2.Abs((new Vector2(pixel.X, pixel.Y) / units) + House - (slip / units)) is var way
            && way.X < (Slip.Rect!.Size.X / 2) + HalfHouse.X && way.Y < (Slip.Rect.Size.Y / 2) + HalfHouse.Y;
    }
}
