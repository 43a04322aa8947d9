namespace Dusmere.Game;

/// <summary>Fills or drains the stun meter, which only the monster has.</summary>
public sealed class StrikeCommandDizznessChange(
    bool isPlayer, bool isTargetSelf, int value, bool isFromAttack, bool isSetValueDirectly = false)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    /// <summary>What the meter really took: less after each stun.</summary>
    private int gain;

    public bool IsSetValueDirectly { get; } = isSetValueDirectly;

    public int DizznessValue { get; set; } = value;

    /// <summary>The meter was full; known once the command was applied.</summary>
    public bool m_ReachedFull { get; private set; }

    /// <summary>How often the meter was full.</summary>
    public int OverFlowNum { get; private set; }

    public bool IsFromAttack { get; } = isFromAttack;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var monster = dataCenter.BattleDataMonster.heroData;
        int before = monster.dizziness;
        monster.dizziness = int.Max(0, IsSetValueDirectly
            ? DizznessValue
            : monster.dizziness + (int)(dataCenter.BattleRecordManager.GetStunPect() * DizznessValue));
        gain = monster.dizziness - before;

        // Neither a monster without a meter nor a dead one can be stunned.
        if (monster.maxDizziness <= 0 || monster.hp <= 0)
        {
            return;
        }

        OverFlowNum = monster.dizziness / monster.maxDizziness;
        m_ReachedFull = OverFlowNum > 0;
        if (m_ReachedFull)
        {
            ExcuteAddOtherCmd(new StrikeCommandRoleStunned(isPlayer, isTargetSelf, IsFromAttack));
        }
    }

    public override string ToString() => $"{base.ToString()};{DizznessValue}";

    internal override void MeasureIn(CardSimulateResult result) => result.dizziness += isTargetSelf ? 0 : gain;
}
