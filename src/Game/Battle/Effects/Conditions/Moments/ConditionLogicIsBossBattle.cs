namespace Dusmere.Game;

[BattleCondition("IsBossBattle")]
public sealed class ConditionLogicIsBossBattle : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.dataCenter.IsMonsterBoss ? 1 : 0;
}
