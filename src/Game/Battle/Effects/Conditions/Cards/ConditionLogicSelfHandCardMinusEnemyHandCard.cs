namespace Dusmere.Game;

/// <summary>How many more cards the own hand holds than the opposite role's.</summary>
[ConditionAttr("SelfHandCardMinusEnemyHandCard")]
public sealed class ConditionLogicSelfHandCardMinusEnemyHandCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.HandNum - conditionParams.OppositeRole.HandNum;
}
