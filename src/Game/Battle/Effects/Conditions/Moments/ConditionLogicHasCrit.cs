namespace Dusmere.Game;

/// <summary>1 when a hit of this round is critical.</summary>
[BattleCondition("Crit")]
public sealed class ConditionLogicHasCrit : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        FlowConditions.Has<StrikeCommandHasCrit>(conditionParams.curStrikeCommonds) ? 1 : 0;
}
