namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The player's way out of the game. Nobody leaves without knowing that his last steps are not on the disk.</summary>
public static class WayOut
{
    public static void Take()
    {
        var store = Preferences.Current;
        if (store.Save())
        {
            Host.Current?.Quit();
            return;
        }

        // It comes up anew at every try: else a refusal like the last one would look as if nothing had happened.
        var windows = PopupWindowManager.Instance;
        windows.Find<UISaveRefused>()?.Close();
        windows.showPopupWindow<UISaveRefused>()?.Tell(store.Refusal);
    }
}
