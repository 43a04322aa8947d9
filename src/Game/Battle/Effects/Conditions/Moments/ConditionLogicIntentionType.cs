namespace Dusmere.Game;

/// <summary>A type of the intention that is being answered.</summary>
[BattleCondition("IntentionType")]
public sealed class ConditionLogicIntentionType : ConditionLogicBase
{
    public override bool IsFit(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        data is IntentionConditionStr text && conditionParams.currentTimingIntention is { } intention && text.IsFit(intention);
}
