namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>
/// The player's way out of the game. Nobody leaves without knowing that his last steps are not on the disk, or what the last
/// save has found there.
/// </summary>
public static class WayOut
{
    public static void Take()
    {
        var store = Preferences.Current;
        if (!store.Save() && Ask() is { } question)
        {
            question.Tell(store.Refusal);
            SaveNotices.Instance.Forget(store.Refusal);
        }
        else if (!SaveNoticeBoard.Instance.TellRest())
        {
            Host.Current?.Quit();
        }
    }

    /// <summary>The question comes up anew at every try: else a refusal like the last one would look as if nothing had happened.</summary>
    private static UISaveRefused? Ask()
    {
        var windows = PopupWindowManager.Instance;
        windows.Find<UISaveRefused>()?.Close();
        return windows.showPopupWindow<UISaveRefused>();
    }
}
