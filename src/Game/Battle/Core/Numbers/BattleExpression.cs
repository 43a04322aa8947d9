namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>
/// A number that a table gives in words, read once with its row. <see cref="BattleDataGetter"/> knows the words and works it out.
/// </summary>
public sealed class BattleExpression
{
    public BattleExpression(string text)
    {
        Text = text;
        var operands = new List<(char Sign, Func<BattleData_Role, float> Value)>();
        for (int start = 0, end; start <= text.Length; start = end + 1)
        {
            end = text.AsSpan(start).IndexOfAny("+-*") is >= 0 and var length ? start + length : text.Length;
            operands.Add((start == 0 ? '\0' : text[start - 1], BattleDataGetter.ReadOperand(text[start..end])));
        }

        Operands = [.. operands];
    }

    public string Text { get; }

    /// <summary>Each with the operator before it; the first has none.</summary>
    internal (char Sign, Func<BattleData_Role, float> Value)[] Operands { get; }
}
