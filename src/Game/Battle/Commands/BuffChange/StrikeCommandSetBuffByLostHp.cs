namespace Dusmere.Game;

/// <summary>The target's buff becomes a share of the HP that the acting role (0) or its opposite has lost.</summary>
public sealed class StrikeCommandSetBuffByLostHp(bool isPlayer, bool isTargetSelf, int aimToGetHp, int buffID, float pect)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        var hero = dataCenter.GetTargetRole(IsTargetPlayerByInt(aimToGetHp)).heroData;
        int change = (int)(pect * (hero.maxhp - hero.hp)) - TargetRole(dataCenter).getBuffLayer(buffID);
        if (hero.maxhp >= hero.hp && change != 0)
        {
            Give(dataCenter, buffID, change);
        }
    }
}
