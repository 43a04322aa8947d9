namespace Dusmere.Game;

/// <summary>1 when the monster is a boss.</summary>
[ConditionAttr("IsBossBattle")]
public sealed class ConditionLogicIsBossBattle : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.dataCenter.IsMonsterBoss ? 1 : 0;
}
