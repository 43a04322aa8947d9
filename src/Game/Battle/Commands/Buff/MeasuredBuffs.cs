namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

// Buffs by the layers of other buffs.

/// <summary>Layers by the difference of two buffs, each on the target (side 0) or on its opposite.</summary>
public sealed class StrikeCommandAddBuffByBuffCompare(
    bool isPlayer, bool isTargetSelf, int buffId, float pect, (int Side, int Buff) first, (int Side, int Buff) second)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) =>
        Give(dataCenter, buffId, (int)(pect * Math.Abs(Layers(dataCenter, first) - Layers(dataCenter, second))));

    private int Layers(BattleDataCenter dataCenter, (int Side, int Buff) at)
    {
        var target = TargetRole(dataCenter);
        return (at.Side == 0 ? target : target.oppositeRole).getBuffLayer(at.Buff);
    }
}

/// <summary>Layers by how many of some buffs a side has.</summary>
public sealed class StrikeCommandAddBuffByBuffPoolType(
    bool isPlayer, bool isTargetSelf, bool isPlayersBuffs, int buffIdToAdd, float pect, IReadOnlyList<int> buffPool)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        int count = dataCenter.GetTargetRole(isPlayersBuffs).buffs.Count(buff => buffPool.Contains(buff.buffID));
        Give(dataCenter, buffIdToAdd, (int)(pect * count));
    }
}

/// <summary>The same layers of each listed buff.</summary>
public sealed class StrikeCommandAddBuffPool(bool isPlayer, bool isTargetSelf, IReadOnlyList<int> buffIdList, int layer)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        foreach (int buffId in buffIdList)
        {
            Give(dataCenter, buffId, layer);
        }
    }
}

/// <summary>Layers by all layers that the acting role has of some buffs; never takes any away.</summary>
public sealed class StrikeCommandBuffAddBuffByPoolLayer(bool isPlayer, bool isTargetSelf, int buffId, float pect, IReadOnlyList<int> buffIdPool)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        var role = ActionRole(dataCenter);
        int layers = (int)(pect * buffIdPool.Sum(role.getBuffLayer));
        if (layers > 0)
        {
            Give(dataCenter, buffId, layers);
        }
    }
}

/// <summary>Layers by another buff that the acting role must have.</summary>
public sealed class StrikeCommandRoleAddBuffByOtherBuffLayers(bool isPlayer, bool isTargetSelf, int targetbuffId, int checkbuffId, float multipleNum)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        if (ActionRole(dataCenter).getRolesBuff(checkbuffId) is { } measured)
        {
            Give(dataCenter, targetbuffId, (int)(multipleNum * measured.layer));
        }
    }
}

/// <summary>Layers by a buff that the acting role's opposite must have.</summary>
public sealed class StrikeCommandRoleRoleAddBuffByEnemyBuffLayer(bool isPlayer, bool isTargetSelf, int targetbuffId, int checkbuffId, float multipleNum)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        if (ActionRole(dataCenter).oppositeRole.getRolesBuff(checkbuffId) is { } measured)
        {
            Give(dataCenter, targetbuffId, (int)(multipleNum * measured.layer));
        }
    }
}

/// <summary>Layers by another buff, but no more than one buff has layers above a third.</summary>
public sealed class StrikeCommandBuffAddBuffByLayerLimit(
    bool isPlayer, bool isTargetSelf, int targetbuffId, int checkbuffId, float multipleNum, int limitBig, int limitSmall)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        var role = ActionRole(dataCenter);
        if (role.getRolesBuff(checkbuffId) is { } measured)
        {
            int room = role.getBuffLayer(limitBig) - role.getBuffLayer(limitSmall);
            Give(dataCenter, targetbuffId, int.Min((int)(multipleNum * measured.layer), room));
        }
    }
}

/// <summary>Layers by another buff times a number that the acting card keeps; without a card the number counts as 1.</summary>
public sealed class StrikeCommandBuffAddBuffByCardValue(
    bool isPlayer, bool isTargetSelf, int cardIndex, int targetbuffId, int checkbuffId, float multipleNum, bool isEnemysBuff)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        var role = ActionRole(dataCenter);
        if ((isEnemysBuff ? role.oppositeRole : role).getRolesBuff(checkbuffId) is { } measured)
        {
            float ratio = multipleNum * (CardBelongTo?.SavedValue[cardIndex] ?? 1);
            Give(dataCenter, targetbuffId, (int)(ratio * measured.layer));
        }
    }
}
