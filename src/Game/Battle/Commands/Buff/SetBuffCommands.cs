/*
 * Makes a buff of the target equal to another amount. Each command subtracts the layers the target
 * already has from the wanted amount and hands Give only the difference, because Give takes a
 * change and not a new total.
 */
namespace Dusmere.Game;

// The target's buff becomes what something else is.

public sealed class StrikeCommandSetBuffByEnemyBuff(bool isPlayer, bool isTargetSelf, int enemyBuffId, int aimBuffId) : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    /// <summary>
    /// With 5 layers on the opposite and 2 on the target the change is 3; with 1 and 4 it is -3.
    /// </summary>
    public override void DealData(BattleDataCenter dataCenter) => Give(
        dataCenter, aimBuffId, ActionRole(dataCenter).oppositeRole.getBuffLayer(enemyBuffId) - TargetRole(dataCenter).getBuffLayer(aimBuffId));
}

public sealed class StrikeCommandSetBuffBySelfBuff(bool isPlayer, bool isTargetSelf, int selfBuffId, int aimBuffId) : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) => Give(
        dataCenter, aimBuffId, ActionRole(dataCenter).getBuffLayer(selfBuffId) - TargetRole(dataCenter).getBuffLayer(aimBuffId));
}

/// <summary>Only ever lowers the buff.</summary>
public sealed class StrikeCommandSetBuffTopBySelfBuff(bool isPlayer, bool isTargetSelf, int topBuffId, int aimBuffId) : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        int change = ActionRole(dataCenter).getBuffLayer(topBuffId) - TargetRole(dataCenter).getBuffLayer(aimBuffId);
        // A target at or below the top is left alone.
        if (change < 0)
        {
            Give(dataCenter, aimBuffId, change);
        }
    }
}

/// <summary>By the HP that the acting role (0) or its opposite has lost.</summary>
public sealed class StrikeCommandSetBuffByLostHp(bool isPlayer, bool isTargetSelf, int aimToGetHp, int buffID, float pect) : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        var hero = dataCenter.GetTargetRole(IsTargetPlayerByInt(aimToGetHp)).heroData;
        // The cast cuts the share before the subtraction: 0.5 of 7 lost HP is 3, so a target with
        // 5 layers gets -2.
        int change = (int)(pect * (hero.maxhp - hero.hp)) - TargetRole(dataCenter).getBuffLayer(buffID);
        // HP above the maximum would count as a negative loss, so nothing changes then.
        if (hero.maxhp >= hero.hp && change != 0)
        {
            Give(dataCenter, buffID, change);
        }
    }
}
