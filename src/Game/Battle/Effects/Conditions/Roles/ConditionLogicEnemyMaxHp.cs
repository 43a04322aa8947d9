namespace Dusmere.Game;

[BattleCondition("EnemyMaxHp")]
public sealed class ConditionLogicEnemyMaxHp : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => conditionParams.OppositeRole.heroData.maxhp;
}
