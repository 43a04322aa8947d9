namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>
/// Base of every window. The stack asks it what stays visible below, tells it when another one covers it, and closes it.
/// Openers set its fields after the opening call has returned; the started-hook comes later and may rely on them.
/// </summary>
public abstract partial class Window : Component, IInterfaceElement
{
    /// <summary>The canvas that the stack has made for this window.</summary>
    public Canvas? rootCanvas { get; set; }

    /// <summary>Whether a title bar shows its back button.</summary>
    public bool isBackButtonEnable { get; set; } = true;

    public bool isOnPopToRoot { get; set; }

    /// <summary>False keeps the whole scene drawn while this window is on top.</summary>
    public bool isHideSecene { get; set; } = true;

    /// <summary>False keeps the main interface drawn while this window is on top.</summary>
    public bool isHideMainUI { get; set; } = true;

    /// <summary>Called once when the window closes, in the order added.</summary>
    public Action? windowCloseListener { get; set; }

    /// <summary>Another window lies above this one.</summary>
    public bool isPause { get; private set; }

    /// <summary>While false, the back key reaches neither this window nor those below it.</summary>
    public virtual bool HearsBackKey => !PopupWindowManager.Instance.IsBackKeyBlocked;

    public abstract bool IsOverlayMainUI();

    /// <summary>Whether nothing below this window needs to be drawn.</summary>
    public abstract bool IsOpaque();

    public virtual void OnPause() => isPause = true;

    public virtual void OnResume() => isPause = false;

    public virtual void OnClosed()
    {
    }

    /// <summary>Closes this window, wherever it stands in the stack; a second call does nothing.</summary>
    public virtual void Close() => PopupWindowManager.Instance.Close(this);

    /// <summary>Offered a press of the back key, from the top window down; true uses it up.</summary>
    public virtual bool OnBackKey() => false;
}
