/*
 * Reads the opposite role's current hp at each test, so "EnemyHpValue<=10" still fits at exactly
 * 10.
 */
namespace Dusmere.Game;

/// <summary>The opposite role's HP.</summary>
[ConditionAttr("EnemyHpValue")]
public sealed class ConditionLogicEnemyHP : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.OppositeRole.heroData.hp;
}
