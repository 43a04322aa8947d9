/*
 * Sets up the deck's windows as samples, each with the place, prompt or stage that it opens on.
 */
namespace Dusmere.Game;

using Dusmere.QellData;

internal sealed class UISmelterSample() : HouseSample<UISmelter>(GridType.Anvil);

internal sealed class UIForgetCardSample : PromptSample<UIForgetCard>
{
    protected override Prompt MakePrompt() => new MonasterySalePrompt(new GridData { gridType = GridType.Monastery });
}

/// <summary>A gift: leaving asks once more.</summary>
internal sealed class UICopyCardSample : PromptSample<UICopyCard>
{
    /// <summary>
    /// Leaving a gift with cards to pick opens a question instead of closing, so neither way out
    /// ends this window.
    /// </summary>
    public override string? WayOut => null;

    public override bool StaysAtBackKey => true;

    protected override Prompt MakePrompt() => new CopyPickPrompt(SampleCards.Ids(14), static _ => { });
}

internal sealed class UICardViewSample : WindowSample<UICardView>
{
    public override SampleStage Stage => SampleStage.Run;
}
