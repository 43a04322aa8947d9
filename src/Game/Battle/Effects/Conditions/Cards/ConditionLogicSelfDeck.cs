/*
 * Hands the deck count of the testing role to the base class; "SelfDeck<5" fits up to four cards.
 */
namespace Dusmere.Game;

/// <summary>The same as "SelfDeckCard".</summary>
[ConditionAttr("SelfDeck")]
public sealed class ConditionLogicSelfDeck : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.DeckNum;
}
