namespace Dusmere.Game;

/// <summary>
/// Gives a role layers of a buff, or takes layers away: the one road by which buffs change. The holder is
/// <paramref name="role"/> when the command targets itself, else that role's opposite.
/// </summary>
public sealed class StrikeCommandRoleAddBuff(
    bool isPlayer, bool isTargetSelf, int buffId, int dBuffLayer,
    BattleData_Role role, BattleData_Intention? intention, bool isFromRune = false)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public int GetBuffChangedID { get; private set; } = buffId;

    /// <summary>The change asked for.</summary>
    public int GetBuffChangedLayer { get; private set; } = dBuffLayer;

    /// <summary>The layers afterwards; for a new buff the change.</summary>
    public int buffLayerResult { get; private set; }

    /// <summary>The change that shows: never more than the role had, or may have.</summary>
    public int RealBuffChangeLayer { get; private set; }

    public BattleData_Role AimRoleToAddBuff => isTargetSelf ? role : role.oppositeRole;

    public bool IsFromRune { get; } = isFromRune;

    /// <summary>Functions may change what is queued.</summary>
    public void SetBuffValue(int id, int layer)
    {
        GetBuffChangedID = id;
        GetBuffChangedLayer = layer;
    }

    public override void DealData(BattleDataCenter dataCenter)
    {
        var holder = AimRoleToAddBuff;
        RealBuffChangeLayer = BuffLogicManager.GetBuffRealChangeLayer(holder, GetBuffChangedID, GetBuffChangedLayer);
        buffLayerResult = dataCenter.BuffLogic.AddBuffLayer(holder, GetBuffChangedID, GetBuffChangedLayer, intention, IsFromRune);
    }

    public override string ToString() => $"{base.ToString()}:{GetBuffChangedID} {GetBuffChangedLayer}->{buffLayerResult}";

    internal override void MeasureIn(CardSimulateResult result)
    {
        if (GetBuffChangedID == BuffLogicManager.Shield)
        {
            result.cardShieldPoint += IsTargetPlayer == result.isPlayerCard ? int.Max(0, RealBuffChangeLayer) : 0;

            // Only what a hit uses up was blocked, not what the card itself strips off.
            bool isByHit = IntentionBelongTo?.IntentionFrom?.buffConfigId == BuffLogicManager.Shield;
            result.ShieldTaken += isByHit && AimRoleToAddBuff.isPlayer != result.isPlayerCard ? int.Max(0, -RealBuffChangeLayer) : 0;
        }
    }
}
