namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Keeps the stage in step with the interface: a unit of space is 100 of its units in a window of any shape.</summary>
public sealed class ForBattleCamera : Component
{
    protected override void OnCreated()
    {
        var screen = Screen.Current;
        screen.Resized += Fit;
        AtEnd(() => screen.Resized -= Fit);
        Fit();
    }

    private void Fit() => Get<Camera>()?.FlatHeight = Screen.Current.CanvasSize.Y / Picture.UnitsPerSpace;
}
