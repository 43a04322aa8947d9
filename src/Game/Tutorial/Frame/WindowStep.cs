namespace Dusmere.Guide;

using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.Guide.UI;

/// <summary>A step that shows a window for as long as it lasts. It closes that very window, whatever lies on top by then.</summary>
public abstract class WindowStep<T> : GuideStepBase
    where T : Window
{
    private T? shown;

    public override void Start(object?[] paras)
    {
        // What the player has opened meanwhile would hide the thing that the window is about, and could not be closed under it.
        BattleUINew.Instance.OrNone()?.ClosePanels();
        shown = PopupWindowManager.Instance.showPopupWindow<T>();
        if (shown is not null)
        {
            Fill(shown, paras is [var first, ..] ? first : null);
        }
    }

    public override void End() => Release()?.Close();

    protected virtual void Fill(T window, object? argument)
    {
    }

    /// <summary>Gives the window up, if it is still there.</summary>
    protected T? Release()
    {
        (var window, shown) = (shown.OrNone(), null);
        return window;
    }
}

/// <summary>The storyteller says something; when it has been read, the stage waits for its next event.</summary>
public abstract class DialogStep<T> : WindowStep<T>
    where T : GuideDialog
{
    protected override void Fill(T window, object? argument) => window.onNext = OnRead;

    protected virtual void OnRead() => GuideManager.Instance.EndCurrentStep();
}

/// <summary>The storyteller points at the button that the step was handed.</summary>
public abstract class PressStep<T> : WindowStep<T>
    where T : GuidePressWindow
{
    protected override void Fill(T window, object? argument) => window.SetTrackTarget(argument as SceneObject);
}

/// <summary>The last step of a stage, which only leads past its end.</summary>
public abstract class ClosingStep : GuideStepBase
{
    public override void Start(object?[] paras) => GuideManager.Instance.NextStep();
}
