/*
 * Hands the opposite role's maxhp to the base class, whatever its current hp; "EnemyMaxHp>100"
 * first fits at 101.
 */
namespace Dusmere.Game;

/// <summary>The opposite role's maximum HP.</summary>
[ConditionAttr("EnemyMaxHp")]
public sealed class ConditionLogicEnemyMaxHp : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.OppositeRole.heroData.maxhp;
}
