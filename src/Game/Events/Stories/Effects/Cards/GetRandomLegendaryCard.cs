/*
 * Draws a card of level 3 and adds it to the deck; a draw of 0 means no card, and nothing is
 * added.
 */
namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;

/// <summary>Adds a random card of the highest level.</summary>
[RandomEventEffectAttr("GETRANDOMLEGENDARYCARD", "")]
public sealed class GetRandomLegendaryCard : RandomEventEffect
{
    private const int Legendary = 3;

    protected override void Apply()
    {
        if (CardManager.Instance.GetRandomOrderLvCard(Legendary, null, canUp: true) is var card and not 0)
        {
            CardManager.Instance.AddCard(card, isNeedPop: true, null);
        }
    }
}
