namespace Dusmere.Game;

[BattleCondition("SelfHandCardMinusEnemyHandCard")]
public sealed class ConditionLogicSelfHandCardMinusEnemyHandCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.HandNum - conditionParams.OppositeRole.HandNum;
}
