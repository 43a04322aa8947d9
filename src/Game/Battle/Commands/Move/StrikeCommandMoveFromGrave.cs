namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Moves random cards of the grave; never the card that acts.</summary>
public abstract class StrikeCommandMoveFromGrave(bool isPlayer, bool isTargetSelf, int num) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> Sendto { get; } = [];

    public BattleData_Role? Role { get; private set; }

    public sealed override void DealData(BattleDataCenter dataCenter)
    {
        Role = TargetRole(dataCenter);
        if (Role.GraveNum == 0)
        {
            ExcuteAddOtherCmd(new StrikeCommandDrawCardNoCardInternal(isSpecialCard: false, isPlayer, isTargetSelf));
            return;
        }

        var cards = Role.cardGraves.FindAll(card => card != CardBelongTo && IsMeant(card));
        Sendto.AddRange(dataCenter.Random.PopSome(cards, num, isUseSeed: true).FindAll(card => Move(Role, card)));
    }

    protected virtual bool IsMeant(BattleData_Card card) => true;

    protected virtual bool Move(BattleData_Role role, BattleData_Card card) => role.GraveToHand(card) is not null;
}
