namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>F1 opens the bench over whatever is shown, and closes it again.</summary>
public sealed class DeveloperKeys : Component, IFrameHook
{
    public void OnFrame()
    {
        // Behind the clouds and during the start there is nothing yet that a tool could act on.
        if (!DeveloperTools.Instance.WentDown(Key.F1) || !AccountDataManager.Instance.IsLoaded || PassCloudManager.Instance.IsPassing)
        {
            return;
        }

        var windows = PopupWindowManager.Instance;
        if (windows.Find<DeveloperBench>() is { } bench)
        {
            bench.Close();
        }
        else
        {
            windows.showPopupWindow<DeveloperBench>();
        }
    }
}
