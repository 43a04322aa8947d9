/*
 * Reads the opposite role's deck count at each test, so "EnemyDeckCard==0" fits once that deck is
 * empty.
 */
namespace Dusmere.Game;

/// <summary>Cards in the opposite role's deck.</summary>
[ConditionAttr("EnemyDeckCard")]
public sealed class ConditionLogicEnermyDeckCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.OppositeRole.DeckNum;
}
