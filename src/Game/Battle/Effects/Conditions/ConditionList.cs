namespace Dusmere.Game;

using System;
using System.Collections.Generic;

internal static class ConditionList
{
    /// <summary>
    /// Reads the conditions of a card's cell. A "!" in front of them all turns the list's meaning: one that fits is enough.
    /// </summary>
    public static IReadOnlyList<IntentionDataConditionBase> Parse(string? cell, out bool isLogicNot, Action onError)
    {
        string text = cell?.Trim() ?? "";
        isLogicNot = text.StartsWith('!');
        return Parse(isLogicNot ? text[1..] : text, onError);
    }

    /// <summary>Reads conditions joined by "|". Those that can't be read are reported and left out.</summary>
    public static IReadOnlyList<IntentionDataConditionBase> Parse(string? cell, Action onError)
    {
        string text = cell?.Trim() ?? "";
        var conditions = new List<IntentionDataConditionBase>();
        foreach (string piece in text == StringExtend.EmptyCell ? [] : text.ToParaList('|'))
        {
            if (IntentionDataConditionBase.ParseCondition(piece) is { } condition)
            {
                conditions.Add(condition);
            }
            else
            {
                onError();
            }
        }

        return conditions;
    }
}
