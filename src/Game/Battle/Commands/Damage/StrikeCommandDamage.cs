namespace Dusmere.Game;

/// <summary>A hit. Until it is applied, the functions of its round may change its value.</summary>
public sealed class StrikeCommandDamage(bool isPlayer, bool isTargetSelf, DamageType damageType, int damageValue, CritData critData)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    private int damageValue = damageValue;

    public DamageType damageType { get; } = damageType;

    public CritData critData { get; private set; } = critData;

    public int getDamageValue() => damageValue;

    public void setDamageValue(int value) => damageValue = int.Max(0, value);

    /// <summary>Turns the roll into the damage: the engine calls this once, between the changes before and after it.</summary>
    public void ExcuteCritData()
    {
        if (isTargetSelf)
        {
            critData = critData with { CritType = CritType.NormalDamage };
            return;
        }

        damageValue = critData.MeanFactor is { } mean
            ? (int)float.Round(damageValue * mean)
            : CritUtils.GetDamage(damageValue, critData.CritType, critData.CritDamage);
    }

    public override void DealData(BattleDataCenter dataCenter)
    {
        damageValue = int.Min(IntentionTarget().SubHpLockAbs, damageValue);
        int change = -int.Max(0, damageValue);
        ExcuteAddOtherCmd(new StrikeCommandHealthPointsChange(isPlayer, isTargetSelf, change, critData.CritType) { Damage = this });
    }

    public override string ToString() => $"{base.ToString()}:{damageValue} 类型:{damageType} 暴击:{critData}";

    internal override void MeasureIn(CardSimulateResult result) => result.damage += IsTargetPlayer ? 0 : damageValue;

    /// <summary>A hit fills the monster's stun meter by the HP that it really cost.</summary>
    internal StrikeCommandDizznessChange? OnSubHealth(int lost) =>
        damageValue > 0 && !IsTargetPlayer ? new StrikeCommandDizznessChange(isPlayer, isTargetSelf, lost, isFromAttack: true) : null;
}
