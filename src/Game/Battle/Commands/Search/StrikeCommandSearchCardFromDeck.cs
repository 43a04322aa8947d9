namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Chosen deck cards come to the hand, or to the grave when it is full.</summary>
public sealed class StrikeCommandSearchCardFromDeck(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UISearchCardFromDeck", NeedSelectNum);

    /// <summary>Also when the monster searches, the player chooses.</summary>
    public override bool IsWaitPlayerSelectOpera() => true;

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetDeckCardCopy();

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        Target.DeckToHandOrGrave(card);
        ShowMove(card);
    }
}
