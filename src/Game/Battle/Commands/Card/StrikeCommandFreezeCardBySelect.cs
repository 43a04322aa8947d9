namespace Dusmere.Game;

using System.Collections.Generic;

public sealed class StrikeCommandFreezeCardBySelect(bool isPlayer, bool isTargetSelf, int needSelectNum, int freezeCount)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public int FreezeCount { get; } = freezeCount;

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetHandCardCopy();

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        card.FrozenCount = FreezeCount;
        ShowMove(card);
    }
}
