/*
 * Takes the opposite role's hand count when the test runs; "EnemyHandCard<2" fits at none or one
 * card.
 */
namespace Dusmere.Game;

/// <summary>Cards in the opposite role's hand.</summary>
[ConditionAttr("EnemyHandCard")]
public sealed class ConditionLogicEnermyHandCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.OppositeRole.HandNum;
}
