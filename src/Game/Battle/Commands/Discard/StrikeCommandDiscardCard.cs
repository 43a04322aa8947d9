namespace Dusmere.Game;

using System.Collections.Generic;

public sealed class StrikeCommandDiscardCard(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandDiscardHandCards(isPlayer, isTargetSelf, needSelectNum)
{
    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetHandCardCopy();
}
