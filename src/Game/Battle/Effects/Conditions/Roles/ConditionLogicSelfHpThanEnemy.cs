/*
 * Measures the acting role's HP lead over its opposite for a condition; 20 against 35 gives -15, a
 * tie 0.
 */
namespace Dusmere.Game;

/// <summary>Own HP minus the enemy's.</summary>
[ConditionAttr("SelfHpThanEnemy")]
public sealed class ConditionLogicSelfHpThanEnemy : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.heroData.hp - conditionParams.OppositeRole.heroData.hp;
}
