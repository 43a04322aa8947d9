namespace Dusmere.Game;

[BattleCondition("SelfHandCard")]
public sealed class ConditionLogicSelfHandCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => conditionParams.intentionRole.HandNum;
}
