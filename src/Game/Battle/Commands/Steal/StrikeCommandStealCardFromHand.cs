/*
 * Offers a copy of the hand of the acting role's opposite and moves each chosen card to the acting
 * role's hand.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>From the hand of the acting role's opposite.</summary>
public sealed class StrikeCommandStealCardFromHand(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSteal(isPlayer, isTargetSelf, needSelectNum)
{
    /// <summary>
    /// Replaces the base's Target.oppositeRole, so the target setting doesn't change who gains.
    /// </summary>
    protected override BattleData_Role Thief => Role;

    public override KeyedText GetDesc() => new("UIStealCardFromHand", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Role.oppositeRole.GetHandCardCopy();

    protected override bool TakeCard(BattleData_Card card) => Thief.OppoHandToHand(card);
}
