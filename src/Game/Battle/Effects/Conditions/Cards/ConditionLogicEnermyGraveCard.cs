/*
 * Hands the opposite role's grave count to the base class, so "EnemyGraveCard>=3" fits from three
 * cards upward.
 */
namespace Dusmere.Game;

/// <summary>Cards in the opposite role's grave.</summary>
[ConditionAttr("EnemyGraveCard")]
public sealed class ConditionLogicEnermyGraveCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.OppositeRole.GraveNum;
}
