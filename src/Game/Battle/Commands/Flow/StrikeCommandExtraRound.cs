namespace Dusmere.Game;

/// <summary>The target gets another turn after this one.</summary>
public sealed class StrikeCommandExtraRound(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public bool GetIsPlayer() => IsTargetPlayer;

    public override void DealData(BattleDataCenter dataCenter) =>
        dataCenter.Events.Raise(new BattleEventGetAnotherRound { m_IsPlayer = GetIsPlayer() });
}
