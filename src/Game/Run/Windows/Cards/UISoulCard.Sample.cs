/*
 * Offers the soul card with the highest psionicPrice of all the sample cards.
 */
namespace Dusmere.Game;

using System.Linq;

internal sealed class UISoulCardSample : PromptSample<UISoulCard>
{
    public override bool StaysAtBackKey => true;

    protected override Prompt MakePrompt() => new SoulCardPrompt(SampleCards.All.MaxBy(static card => card.psionicPrice)!);
}
