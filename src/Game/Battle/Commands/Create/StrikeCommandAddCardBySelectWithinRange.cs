/*
 * Creates up to cardNum cards from ids drawn out of cardList and offers them; a card joins the
 * target's hand cards only when it is chosen.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>The player chooses among new cards; the others vanish again.</summary>
public sealed class StrikeCommandAddCardBySelectWithinRange(
    bool isPlayer, bool isTargetSelf, int needSelectNum, int cardNum, IReadOnlyList<int> cardList)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UISelectCard_0", NeedSelectNum);

    public override bool IsWaitPlayerSelectOpera() => true;

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect()
    {
        var offered = new List<BattleData_Card>();
        // With a dead role nothing is created or shown, and the offer is empty.
        if (IsHasRoleDead())
        {
            return offered;
        }

        // The spread makes a copy, so the popping does not shorten the list given to this command.
        foreach (int id in dataCenter.Random.PopSome([.. cardList], cardNum))
        {
            // An id that yields no card is passed over, so fewer than cardNum may be offered.
            if (BattleData_Card.CreateCard(id, Target) is { } card)
            {
                ShowNewCard(card);
                offered.Add(card);
            }
        }

        return offered;
    }

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        Target.SafeAddHandCard(card);
        ShowMove(card);
    }
}
