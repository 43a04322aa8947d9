namespace Dusmere.Game;

[BattleCondition("EnemyHpValue")]
public sealed class ConditionLogicEnemyHP : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => conditionParams.OppositeRole.heroData.hp;
}
