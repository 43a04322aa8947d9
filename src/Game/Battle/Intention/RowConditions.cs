namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>The conditions of an intention, a card or a skill. Whatever goes wrong with them names the row, and stops nothing.</summary>
internal static class RowConditions
{
    /// <summary>The condition that makes the list fail, or none. A test that throws counts as failed.</summary>
    public static IntentionDataConditionBase? FindUnfit<TKey>(
        TKey rowKey, IReadOnlyList<IntentionDataConditionBase> conditions, ConditionParams context, bool isLogicNot = false)
    {
        try
        {
            return ConditionLogicManager.IsFit(conditions, context, isLogicNot);
        }
        catch (Exception failure)
        {
            Debug.LogErrorFormat("ConditionError: {0} {1}", rowKey, failure);
            return conditions[0];
        }
    }

    /// <summary>
    /// Tells of conditions that were read, but can't mean what their author meant: an unknown word, or a word for a number.
    /// </summary>
    public static void ReportFaults<TKey>(TKey rowKey, IEnumerable<IntentionDataConditionBase> conditions)
    {
        foreach (var condition in conditions)
        {
            if (condition.Logic is null || (condition is not IntentionConditionStr && !HasOnlyNumbers(condition)))
            {
                Debug.LogErrorFormat("ConditionError: {0} {1}", rowKey, condition);
            }
        }
    }

    // Lists of numbers count, too. What an expression says is its own affair.
    private static bool HasOnlyNumbers(IntentionDataConditionBase condition) => condition.Values.Pieces
        .Skip(1).Take(condition.Logic is ConditionLogicExpression ? 1 : int.MaxValue)
        .All(value => value.All(sign => char.IsAsciiDigit(sign) || sign is '-' or '+' or '.'));
}
