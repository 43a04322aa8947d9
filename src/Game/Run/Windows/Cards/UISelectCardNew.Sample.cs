/*
 * Fills the same card window in two ways: a choice of reward cards with a reroll, and a removal
 * from the hero's deck.
 */
namespace Dusmere.Game;

using System.Linq;
using Dusmere.QellData;

internal sealed class UISelectCardNewSample : PromptSample<UISelectCardNew>
{
    public override string? WayOut => null;

    public override bool StaysAtBackKey => true;

    protected override Prompt MakePrompt()
    {
        (Run.Job.increment!.OpenRefreshCard, Run.Job.increment.OpenCombatPotentialBtn) = (1, 1);
        var result = new BattleResult { RefreshCardChance = 1 };
        // At most six cards are taken, in the order of SampleCards.All.
        result.rewardCards.AddRange(SampleCards.All
            .Where(static card => card is { preLvCard: 0, CardLevel: > 0 }).Take(6)
            .Select(static card => card.id));
        return new CardChoicePrompt(result.rewardCards, result);
    }
}

internal sealed class UISelectCardNewRemovalSample : PromptSample<UISelectCardNew>
{
    /// <summary>
    /// The deck has one entry for each copy, so Distinct offers an id once.
    /// </summary>
    protected override Prompt MakePrompt() => new CardRemovalPrompt([.. Run.Hero.cards.Distinct()]) { TitleKey = "UIHeadSwitchCardDelete" };
}
