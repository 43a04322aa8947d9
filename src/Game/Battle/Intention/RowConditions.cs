namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;

/// <summary>The conditions of an intention, a card or a skill. Whatever goes wrong with them names the row, and stops nothing.</summary>
internal static class RowConditions
{
    /// <summary>The condition that makes the list fail, or none. A test that throws counts as failed.</summary>
    public static IntentionDataConditionBase? FindUnfit<TKey>(
        TKey rowKey, IReadOnlyList<IntentionDataConditionBase> conditions, ConditionParams context, bool isLogicNot = false)
    {
        try
        {
            return ConditionLogicManager.Instance.IsFit(conditions, context, isLogicNot);
        }
        catch (Exception failure)
        {
            Debug.LogErrorFormat("ConditionError: {0} {1}", rowKey, failure);
            return conditions[0];
        }
    }

    /// <summary>Tells of conditions that were read, but can't mean what their author meant: an unknown word, or no number to compare with.</summary>
    public static void ReportFaults<TKey>(TKey rowKey, IEnumerable<IntentionDataConditionBase> conditions)
    {
        foreach (var condition in conditions)
        {
            bool isNumber = float.TryParse(condition.Values[1], NumberStyles.Float, CultureInfo.InvariantCulture, out _);
            if (condition.Logic is null || (condition is not IntentionConditionStr && !isNumber))
            {
                Debug.LogErrorFormat("ConditionError: {0} {1}", rowKey, condition);
            }
        }
    }
}
