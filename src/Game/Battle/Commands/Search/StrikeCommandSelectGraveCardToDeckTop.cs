namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Chosen grave cards go on top of the deck. The card that acts isn't offered.</summary>
public sealed class StrikeCommandSelectGraveCardToDeckTop(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UISearchCardFromGraveToTop", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardGraves.FindAll(card => card != CardBelongTo);

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        Target.GraveToDeck(card);
        ShowMove(card);
    }
}
