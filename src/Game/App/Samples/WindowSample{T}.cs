namespace Dusmere.Game;

using System;

/// <summary>A sample of the window <typeparamref name="T"/>. Most only say how it is filled.</summary>
public abstract class WindowSample<T> : WindowSample where T : Window
{
    public sealed override Type WindowType => typeof(T);

    public sealed override Window Open()
    {
        Prepare();
        var window = Show() ?? throw new InvalidOperationException($"The sample {Name} has opened no window.");
        Fill(window);
        return window;
    }

    /// <summary>Sets up what the window is going to read: a purse, a deck, an offer.</summary>
    protected virtual void Prepare()
    {
    }

    /// <summary>Opens the window; overridden where a flow of the game does that.</summary>
    protected virtual T? Show() =>
        IsTip ? PopupWindowManager.Instance.showTipsWindow<T>() : PopupWindowManager.Instance.showPopupWindow<T>();

    /// <summary>Does what the window's opener does.</summary>
    protected virtual void Fill(T window)
    {
    }
}
