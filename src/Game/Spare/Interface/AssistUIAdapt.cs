namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Gives a control another place on screens of 4:3.</summary>
public sealed class AssistUIAdapt : Component, IFrameHook, IInterfaceElement
{
    /// <summary>The place on 4:3 screens.</summary>
    public UIAdaptInfo? Pad { get; set; }

    public void ExecuteScreenAdapt()
    {
        if (ScreenManager.Instance.IsPad())
        {
            ChangeRect(Pad);
        }
    }

    public void ChangeRect(UIAdaptInfo? info) => info?.Apply(Object);

    /// <summary>An opening animation ends at the layout for this screen instead of its own.</summary>
    public void OnFrame()
    {
        if (Pad is not null && Object.LocalScale.X >= Pad.LocalScale.X && Object.IsTweening() && ScreenManager.Instance.IsPad())
        {
            Object.CompleteTweens();
            ChangeRect(Pad);
        }
    }

    protected override void OnStarted() => ExecuteScreenAdapt();
}

/// <summary>Keeps a panel clear of a notch in the screen.</summary>
public sealed class NotchPanel : Component, IInterfaceElement
{
    protected override void OnEnabled() => ScreenManager.Instance.MarkReAnchoredScreenRot(Object);

    protected override void OnDisabled()
    {
        if (Enabled)
        {
            ScreenManager.Instance.ClearAnchoredScreenRot(Object);
        }
    }
}
