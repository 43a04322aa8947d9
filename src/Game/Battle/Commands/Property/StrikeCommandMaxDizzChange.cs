namespace Dusmere.Game;

/// <summary>Changes how much the monster's stun meter holds, by adding or by a factor.</summary>
public sealed class StrikeCommandMaxDizzChange : BaseBattleStrikeCommand
{
    public StrikeCommandMaxDizzChange(bool isPlayer, bool isTargetSelf, int added)
        : base(isPlayer, isTargetSelf)
    {
        m_IsAdd = true;
        m_DizznessChangeValue = added;
    }

    public StrikeCommandMaxDizzChange(bool isPlayer, bool isTargetSelf, float factor)
        : base(isPlayer, isTargetSelf) => m_DizznessMultiplyRatio = factor;

    public bool m_IsAdd { get; }

    public int m_DizznessChangeValue { get; }

    public float m_DizznessMultiplyRatio { get; }

    public override void DealData(BattleDataCenter dataCenter)
    {
        var monster = dataCenter.BattleDataMonster.heroData;

        // Without a meter there is nothing to change.
        if (monster.maxDizziness <= 0)
        {
            return;
        }

        monster.maxDizziness = int.Max(1, m_IsAdd
            ? monster.maxDizziness + m_DizznessChangeValue
            : (int)(monster.maxDizziness * m_DizznessMultiplyRatio));

        // A smaller meter may be full now.
        ExcuteAddOtherCmd(new StrikeCommandDizznessChange(isPlayer, isTargetSelf, 0, isFromAttack: false));
    }
}
