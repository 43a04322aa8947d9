/*
 * Turns the words of an IF command into a condition and gives subclasses one way to look up the
 * offered card. ParseCondition finds the registered condition by its upper-cased first word and
 * lets With apply the words; an unknown word is logged and gives null.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.ProtoConfig;

/// <summary>An IF command: of a button's outcomes, the first whose conditions all pass is taken.</summary>
public abstract class RandomEventCondition : StoryCommand
{
    public static RandomEventCondition? ParseCondition(List<string> cmdParams)
    {
        if (RandomEventEffectManager.Instance.Conditions.TryGetValue(cmdParams[0].ToUpperInvariant(), out var condition))
        {
            return (RandomEventCondition)condition.With(cmdParams);
        }

        Debug.LogError("Unknown RandomEvent Condition Type: " + cmdParams[0]);
        return null;
    }

    public abstract bool PassCheck(RandomEventMessage? msg);

    /// <summary>
    /// Null for another kind of message, for card id 0 and for an id without a row.
    /// </summary>
    protected static NewCard? OfferedCard(RandomEventMessage? msg) =>
        msg is RandomEventMessageWorshipCard { cardValue: not 0 } offer ? ConfigureManager.Instance.GetNewCard(offer.cardValue) : null;
}
