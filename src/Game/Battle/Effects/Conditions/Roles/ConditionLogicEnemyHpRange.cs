namespace Dusmere.Game;

/// <summary>The opposite role's HP as a share of its maximum.</summary>
[ConditionAttr("EnemyHpRange", "comparison;share")]
public sealed class ConditionLogicEnemyHpRange : ConditionVKRBattleBase<float>
{
    protected override float GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        (float)conditionParams.OppositeRole.heroData.hp / conditionParams.OppositeRole.heroData.maxhp;
}
