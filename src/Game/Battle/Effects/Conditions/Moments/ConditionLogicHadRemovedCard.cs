namespace Dusmere.Game;

/// <summary>1 when the monster was stunned in the round before.</summary>
[BattleCondition("IsStunned")]
public sealed class ConditionLogicHadRemovedCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        FlowConditions.Has<StrikeCommandHadRemovedCard>(conditionParams.lastStrikeCommonds) ? 1 : 0;
}
