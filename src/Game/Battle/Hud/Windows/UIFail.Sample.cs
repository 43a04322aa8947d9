/*
 * Sets up the defeat window with three prompts: a fall, a give-up and an UnansweredDefeat. Only
 * the give-up names a way out, because UIFail shows BtnCancel only while IsGiveUp is set.
 */
namespace Dusmere.Game;

internal sealed class UIFailSample : PromptSample<UIFail>
{
    public override string? WayOut => null;

    public override bool StaysAtBackKey => true;

    protected override Prompt MakePrompt() => new DefeatPrompt(isGiveUp: false);
}

internal sealed class UIFailGiveUpSample : PromptSample<UIFail>
{
    public override string WayOut => "BtnCancel";

    protected override Prompt MakePrompt() => new DefeatPrompt(isGiveUp: true);
}

internal sealed class UIFailUnansweredSample : PromptSample<UIFail>
{
    public override string? WayOut => null;

    public override bool StaysAtBackKey => true;

    protected override Prompt MakePrompt() => new UnansweredDefeat();
}
