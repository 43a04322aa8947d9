namespace Dusmere.Game;

[BattleCondition("EnemyHandCard")]
public sealed class ConditionLogicEnermyHandCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => conditionParams.OppositeRole.HandNum;
}
