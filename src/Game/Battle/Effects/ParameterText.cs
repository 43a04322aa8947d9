namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;

/// <summary>A key with its parameters, as a table cell holds them. The parameters are counted from 1.</summary>
public sealed class ParameterText
{
    private readonly string[] pieces;
    private readonly int?[] wholes;
    private readonly float?[] numbers;
    private readonly IReadOnlyList<int>?[] lists;
    private readonly BattleExpression?[] expressions;

    public ParameterText(IReadOnlyList<string> pieces)
    {
        this.pieces = [.. pieces];
        wholes = Array.ConvertAll(this.pieces, ReadWhole);
        numbers = Array.ConvertAll(this.pieces, ReadNumber);
        lists = new IReadOnlyList<int>?[this.pieces.Length];
        expressions = new BattleExpression?[this.pieces.Length];
        Text = string.Join(';', this.pieces);
    }

    /// <summary>The key and the parameters, joined by ";".</summary>
    public string Text { get; }

    public string Key => pieces[0];

    /// <summary>The number of parameters.</summary>
    public int Count => pieces.Length - 1;

    internal string[] Pieces => pieces;

    /// <summary>A parameter as it stands; blank when there is none.</summary>
    public string this[int index] => index < pieces.Length ? pieces[index] : "";

    /// <summary>A whole number; 0 for anything else.</summary>
    public int Int(int index) => index < wholes.Length ? wholes[index] ?? 0 : 0;

    /// <summary>A decimal number; 0 for anything else.</summary>
    public float Float(int index) => index < numbers.Length ? numbers[index] ?? 0 : 0;

    /// <summary>Whole numbers joined by "-".</summary>
    public IReadOnlyList<int> IntList(int index) => index >= lists.Length ? [] : lists[index] ??= this[index].ToIntList('-');

    /// <summary>A number in words, such as "Self_HandNum*2".</summary>
    public BattleExpression Expression(int index) => expressions[index] ??= new BattleExpression(this[index]);

    /// <summary>This parameter and all after it, as whole numbers.</summary>
    public int[] IntsFrom(int index) => Array.ConvertAll(wholes[index..], whole => whole ?? 0);

    public override string ToString() => Text;

    internal bool Is(int index, ParameterKind kind) => kind switch
    {
        ParameterKind.Whole => wholes[index].HasValue,
        ParameterKind.Number => numbers[index].HasValue,
        _ => true,
    };

    /// <summary>A parameter as an int, a float, an expression or a text.</summary>
    internal T Read<T>(int index) => (T)(Signature.KindOf<T>() switch
    {
        _ when typeof(T) == typeof(BattleExpression) => Expression(index),
        ParameterKind.Whole => Int(index),
        ParameterKind.Number => Float(index),
        _ => (object)this[index].Trim(),
    });

    /// <summary>The same with the chosen numbers taken so many times.</summary>
    internal ParameterText Times(int factor, Func<int, bool> isChosen)
    {
        string[] scaled = [.. pieces];
        for (int i = 1; i < scaled.Length; i++)
        {
            if (isChosen(i))
            {
                scaled[i] = (wholes[i] * factor)?.ToString(CultureInfo.InvariantCulture)
                    ?? (numbers[i] * factor)?.ToString(CultureInfo.InvariantCulture)
                    ?? pieces[i];
            }
        }

        return new ParameterText(scaled);
    }

    private static int? ReadWhole(string piece) =>
        int.TryParse(piece, NumberStyles.Integer, CultureInfo.InvariantCulture, out int whole) ? whole : null;

    private static float? ReadNumber(string piece) =>
        float.TryParse(piece, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) ? number : null;
}
