namespace Dusmere.Game;

using System.Collections.Generic;

public sealed class StrikeCommandStealCardFromDeck(bool isPlayer, bool isTargetSelf, int needSelectNum) : StrikeCommandSteal(isPlayer, isTargetSelf, needSelectNum)
{
    protected override BattleData_Role Thief => Role;

    public override KeyedText GetDesc() => new("UIStealCardFromDeck", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Enemy.GetDeckCardCopy();

    protected override bool TakeCard(BattleData_Card card) => Thief.OppoDeckToHand(card);
}
