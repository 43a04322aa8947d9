namespace Dusmere.Game;

/// <summary>The stun meter is full. Each stun empties it once and makes the next one harder.</summary>
public sealed class StrikeCommandRoleStunned(bool isPlayer, bool isTargetSelf, bool isFromAttack)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public bool IsFromAttack { get; } = isFromAttack;

    /// <summary>Something waits for the stun. Without that it does nothing that a player could see.</summary>
    public bool IsFelt { get; private set; }

    public override void DealData(BattleDataCenter dataCenter)
    {
        IsFelt = dataCenter.Timings.IsAwaited(ETiming.AfterStunned);
        var monster = dataCenter.BattleDataMonster.heroData;
        int stunned = 0;
        while (monster.maxDizziness > 0 && monster.dizziness >= monster.maxDizziness)
        {
            dataCenter.BattleRecordManager.AddCountStun();
            monster.dizziness = (int)(dataCenter.BattleRecordManager.GetStunPect() * (monster.dizziness - monster.maxDizziness));
            stunned++;
        }

        ExcuteAddOtherCmd(new StrikeCommandHadRemovedCard(isPlayer, isTargetSelf, stunned));
    }
}
