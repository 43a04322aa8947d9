/*
 * Opens the parcel window on a gift prompt built for the run's own job.
 */
namespace Dusmere.Game;

internal sealed class UIFirstPassDiffRewardSample : PromptSample<UIFirstPassDiffReward>
{
    public override string? WayOut => null;

    public override bool StaysAtBackKey => true;

    protected override Prompt MakePrompt() => new FirstClearGiftPrompt(Run.Job, 0);
}
