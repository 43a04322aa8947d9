namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Switches the log on the screen, which is made when it is first wanted.</summary>
public static class LogViewerExtern
{
    public static ScreenLogViewer? ScreenLogViewer => GameLoop.Current.Scenes.Find<ScreenLogViewer>(includeHidden: true);

    public static bool Enable
    {
        get => ScreenLogViewer is { Enabled: true };
        set
        {
            var viewer = ScreenLogViewer;
            if (viewer is not null)
            {
                viewer.Enabled = value;
            }
            else if (value)
            {
                ScreenLogViewer.Create();
            }
        }
    }
}
