/*
 * Guide windows that stand in for a real button. A click on the window's own button runs
 * OnPressed, which by default ends the step and then invokes the click of the button on
 * Speech.Target. Subclasses change what happens around that press.
 */
namespace Dusmere.Guide.UI;

using Dusmere.Engine;
using Dusmere.Game;

/// <summary>Lays a button of its own over a real one, and passes the click on. Nothing else can be clicked meanwhile.</summary>
public abstract class GuidePressWindow : GuideWindow
{
    public GuideSpot Speech { get; set; } = null!;

    public Button button { get; set; } = null!;

    public void SetTrackTarget(SceneObject? target) => Speech.Target = target;

    protected override void OnStarted() => button.Click.Add(() =>
    {
        // Comes first, so that a second click can't end another step or press the target twice.
        button.Click.RemoveAll();
        OnPressed();
    });

    protected virtual void OnPressed()
    {
        // Ended before the press, so that whatever the real button sets off finds this step over.
        Manager.EndCurrentStep();
        PressTarget();
    }

    /// <summary>
    /// Does nothing if there is no target or it has no Button.
    /// </summary>
    protected void PressTarget() => Speech.Target.OrNone()?.Get<Button>()?.Click.Invoke();
}

[TemplatePath("Guide/TipOpenChest")]
public sealed class GuidetipOpenChest : GuidePressWindow;

[TemplatePath("Guide/GuideUISelectChestItem")]
public sealed class GuideUISelectChestItem : GuidePressWindow;

[TemplatePath("Guide/GuideUIHealthPoolHead")]
public sealed class GuideUIHealthPoolHead : GuidePressWindow;

[TemplatePath("Guide/GuideUIGetNewSkill")]
public sealed class GuideUIGetNewSkill : GuidePressWindow
{
    protected override void OnPressed()
    {
        base.OnPressed();
        // Raised after the real button has been pressed.
        EventCenter.instance.Raise(new GuideEventRewardOver());
    }
}

[TemplatePath("Guide/GuideUIStage6PlayerDialog3")]
public sealed class GuideUIStage6PlayerDialog3 : GuidePressWindow
{
    protected override void OnPressed()
    {
        // Moves on with NextStep in place of EndCurrentStep, again before the press.
        Manager.NextStep();
        PressTarget();
    }
}

[TemplatePath("Guide/TipBattle")]
public sealed class GuideTipBattle : GuidePressWindow
{
    public TweenAnimation animation { get; set; } = null!;

    public void Qwer()
    {
        Close();
        PressTarget();
    }

    protected override void OnPressed()
    {
        // The press waits for the animation: Qwer closes the window and then presses the target.
        // The base method isn't called, so the step isn't ended here.
        animation.Completed.Add(Qwer);
        animation.Play();
    }
}
