namespace Dusmere.Game;

[BattleCondition("SelfHpValue")]
public sealed class ConditionLogicSelfHP : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => conditionParams.intentionRole.heroData.hp;
}
