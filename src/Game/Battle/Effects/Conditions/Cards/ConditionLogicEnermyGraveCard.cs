namespace Dusmere.Game;

[BattleCondition("EnemyGraveCard")]
public sealed class ConditionLogicEnermyGraveCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => conditionParams.OppositeRole.GraveNum;
}
