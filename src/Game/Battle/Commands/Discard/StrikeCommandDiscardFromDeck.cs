namespace Dusmere.Game;

using System.Collections.Generic;

public sealed class StrikeCommandDiscardFromDeck(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetDeckCardCopy();

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        Target.DeckToGrave(card);
        ShowMove(card);
    }
}
