/*
 * Keeps at most one tips window, held in tipsWindow on a root canvas of its own. showTipsWindow
 * reuses, replaces or builds it, HideTipsWindow takes it down, and the ShowTip methods open a
 * class and then write its text and options. The two ways out differ for the window: hiding calls
 * its close listener and OnClosed, replacing calls OnReplaced without the listener. The dialog
 * boxes go through showPopupWindow instead.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;

// The single tips window above everything, and the ready-made boxes.
public sealed partial class PopupWindowManager
{
    private WindowRootCanvas? tipsWindow;

    /// <summary>Shows a tips window, or gives back the one that is up when it is of the same class.</summary>
    public T? showTipsWindow<T>() where T : Window
    {
        if (tipsWindow.IsAlive())
        {
            // The exact type is compared because "is T" also accepts subclasses: a UIShowTopTip
            // that is up must not serve a call for UIPopupTipsWindow.
            if (tipsWindow.Window is T { IsDestroyed: false } shown && shown.GetType() == typeof(T))
            {
                // For its listener the earlier notice ends here, although the window stays. The
                // listener is then dropped so that it does not run again for the next text.
                CallCloseListener(shown);
                shown.windowCloseListener = null;
                return shown;
            }

            var old = tipsWindow;
            // Cleared before OnReplaced, which can run outside callbacks such as OnHide of a
            // queued notice; they no longer find the old window here.
            tipsWindow = null;
            (old.Window as UIPopupTipsWindow).OrNone()?.OnReplaced();
            old.Object.Destroy();
        }

        // The old tip is already gone at this point, so a class without a path or template leaves
        // no tip at all.
        if (UIExtern.getPrefabPath<T>() is not { } path || FindTemplate(path) is not { } template)
        {
            return null;
        }

        var root = CreateRootCanvas(typeof(T).Name, TIPS_LAYER, "TipsLayer", 100);
        root.Object.Name = typeof(T).Name;
        var made = template.Make(typeof(T).Name, root.canvas!.Object);
        UIExtern.SetLayer(made, TIPS_LAYER);
        root.Window = made.Get<T>();
        if (root.Window is not T window)
        {
            // The template holds no T. The fresh canvas goes at once, and tipsWindow stays null.
            root.Object.DestroyNow();
            return null;
        }

        window.rootCanvas = root.canvas;
        tipsWindow = root;
        return window;
    }

    public void HideTipsWindow()
    {
        if (!tipsWindow.IsAlive())
        {
            return;
        }

        // The field is emptied before the callbacks run. A listener that opens a new tip thus gets
        // a new root, and the Destroy below still hits the old one.
        var root = tipsWindow;
        tipsWindow = null;
        root.Object.SetActive(true);
        if (root.Window.OrNone() is { } window)
        {
            CallCloseListener(window);
            window.OnClosed();
        }

        root.Object.Destroy();
    }

    /// <summary>A tip with a text; with <paramref name="autoDisappear"/> it goes after a while.</summary>
    public UIPopupTipsWindow? ShowTip(string tip, Action? hideCallback, bool autoDisappear, bool holdOn = false)
    {
        if (showTipsWindow<UIPopupTipsWindow>() is not { } window)
        {
            return null;
        }

        window.SetText(tip);
        window.isAutoDisappear = autoDisappear;
        window.windowCloseListener = hideCallback;
        return window;
    }

    /// <summary>A short notice at the top of the screen, or in its middle.</summary>
    public void ShowTipByKey(string key, bool isShowMiddle = false)
    {
        if (showTipsWindow<UIShowTopTipOutside>() is { } window)
        {
            window.SetInfoKey(key);
            window.isShowMiddle = isShowMiddle;
        }
    }

    public void ShowTipStr(string str, bool isShowMiddle = false, bool CloseLanguageAdapt = false)
    {
        if (showTipsWindow<UIShowTopTipOutside>() is { } window)
        {
            // Goes before SetString, which reads the flag to decide whether to fix the font.
            window.CloseLanguageAdapt = CloseLanguageAdapt;
            window.SetString(str);
        }
    }

    public void ShowErrorWindow(string Errortext) =>
        ShowOneKeyDialogWindow(Errortext, LocalizationManager.Instance.GetString("Confirm"), null);

    public void ShowOneKeyDialogWindow(string tipsText, string buttonText, Action? callback) =>
        showPopupWindow<UIPopupOneButtonDialog>()?.ShowMessage(tipsText, buttonText, callback);

    /// <summary>Asks before a building is closed for good.</summary>
    public void PopBuildTwiceConfirm(Action? action)
    {
        var texts = LocalizationManager.Instance;
        showPopupWindow<UITwoButtonInsideNew>()?.SetInfo(
            texts.GetString("UIClosebuilding"), "", texts.GetString("OK"), texts.GetString("No"), action, null);
    }

    /// <summary>The listener may belong to a window that is gone by now.</summary>
    private static void CallCloseListener(Window window)
    {
        if (window.windowCloseListener is not { } listeners)
        {
            return;
        }

        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            // A listener whose target is a Component runs only while that is on. Static methods
            // and lambdas that captured locals have no Component as target and run regardless.
            if (listener.Target is not Component owner || owner.IsOn)
            {
                listener();
            }
        }
    }
}
