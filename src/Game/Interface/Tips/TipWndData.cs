namespace Dusmere.Game;

using System;

/// <summary>A queued notice: its arguments and how it opens.</summary>
public sealed class TipWndData(object[] para, Func<TipWndData, bool> onShow)
{
    private bool isReleased;

    public object[] para { get; } = para;

    /// <summary>Opens the window; false when it has no template.</summary>
    public bool Show() => onShow(this);

    /// <summary>Lets the next notice follow.</summary>
    public void Release()
    {
        if (!isReleased)
        {
            isReleased = true;
            TipWindowManager.Instance.Release(this);
        }
    }
}
