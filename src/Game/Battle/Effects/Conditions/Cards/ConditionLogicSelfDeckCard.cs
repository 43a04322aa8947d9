/*
 * Reads the testing role's deck count at each test, so "SelfDeckCard==0" fits once the deck is
 * empty.
 */
namespace Dusmere.Game;

/// <summary>Cards in the own deck.</summary>
[ConditionAttr("SelfDeckCard")]
public sealed class ConditionLogicSelfDeckCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.DeckNum;
}
