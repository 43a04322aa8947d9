/*
 * Hands the testing role's hand count to the base class; "SelfHandCard>4" first fits at five
 * cards.
 */
namespace Dusmere.Game;

/// <summary>Cards in the own hand.</summary>
[ConditionAttr("SelfHandCard")]
public sealed class ConditionLogicSelfHandCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.HandNum;
}
