/*
 * Asks the answered intention itself whether it has the named type, through the condition's IsFit
 * overload for intentions.
 */
namespace Dusmere.Game;

/// <summary>A type of the intention that is being answered.</summary>
[ConditionAttr("IntentionType", "match;word")]
public sealed class ConditionLogicIntentionType : ConditionLogicBase
{
    public override bool IsFit(IntentionDataConditionBase data, ConditionParams conditionParams)
    {
        // Without an intention the test ends here, so "!#" fails too.
        if (conditionParams.currentTimingIntention is not { } intention)
        {
            LogBattle.LogConditionSource("IntenType no current Intention");
            return false;
        }

        return data is IntentionConditionStr text && text.IsFit(intention);
    }
}
