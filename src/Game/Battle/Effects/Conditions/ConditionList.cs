namespace Dusmere.Game;

using System;
using System.Collections.Generic;

internal static class ConditionList
{
    /// <summary>
    /// Reads the conditions of a cell, joined by "|". A "!" in front of them all turns the list's meaning. Those that can't
    /// be read are reported and left out.
    /// </summary>
    public static IReadOnlyList<IntentionDataConditionBase> Parse(string? cell, out bool isLogicNot, Action<string> onError)
    {
        string text = cell?.Trim() ?? StringExtend.EmptyCell;
        isLogicNot = text.StartsWith('!');
        if (isLogicNot)
        {
            text = text[1..];
        }

        var conditions = new List<IntentionDataConditionBase>();
        foreach (string piece in text == StringExtend.EmptyCell ? [] : text.ToParaList('|'))
        {
            if (IntentionDataConditionBase.ParseCondition(piece) is { } condition)
            {
                conditions.Add(condition);
            }
            else
            {
                onError(text);
            }
        }

        return conditions;
    }
}
