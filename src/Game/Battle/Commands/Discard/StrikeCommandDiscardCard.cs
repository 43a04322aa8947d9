namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Any hand card can be chosen to be discarded.</summary>
public sealed class StrikeCommandDiscardCard(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandDiscardHandCards(isPlayer, isTargetSelf, needSelectNum)
{
    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetHandCardCopy();
}
