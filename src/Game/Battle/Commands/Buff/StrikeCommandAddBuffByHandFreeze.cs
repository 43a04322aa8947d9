namespace Dusmere.Game;

/// <summary>Layers by the frozen cards of a hand: the acting side's for 0, else the other's.</summary>
public sealed class StrikeCommandAddBuffByHandFreeze(bool isPlayer, bool isTargetSelf, int aim, int buffId, float pect)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        var owner = dataCenter.GetTargetRole(IsTargetPlayerByInt(aim));
        Give(dataCenter, buffId, (int)(pect * BattleData_Role.GetFreezeCardsNum(owner.cardHands)));
    }
}
