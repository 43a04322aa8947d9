namespace Dusmere.Game;

using System.Collections.Generic;
using System.Globalization;

/// <summary>
/// A key with its parameters, as a table cell holds them. Functions and conditions with parameters of their own form read
/// it as it stands; a list is worked out once and then kept.
/// </summary>
public sealed class ParameterText
{
    private readonly string[] pieces;
    private readonly IReadOnlyList<int>?[] lists;

    public ParameterText(IReadOnlyList<string> pieces)
    {
        this.pieces = [.. pieces];
        lists = new IReadOnlyList<int>?[this.pieces.Length];
        Text = string.Join(';', this.pieces);
    }

    /// <summary>The key and the parameters, joined by ";".</summary>
    public string Text { get; }

    public string Key => pieces[0];

    /// <summary>The number of parameters.</summary>
    public int Count => pieces.Length - 1;

    internal string[] Pieces => pieces;

    /// <summary>A parameter as it stands, counted from 1; blank when there is none.</summary>
    public string this[int index] => index < pieces.Length ? pieces[index] : "";

    /// <summary>A whole number; 0 for anything else.</summary>
    public int Int(int index) => int.TryParse(this[index], NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : 0;

    /// <summary>A decimal number; 0 for anything else.</summary>
    public float Float(int index) => float.TryParse(this[index], NumberStyles.Float, CultureInfo.InvariantCulture, out float number) ? number : 0;

    /// <summary>Whole numbers joined by "-".</summary>
    public IReadOnlyList<int> IntList(int index) => index >= lists.Length ? [] : lists[index] ??= this[index].ToIntList('-');

    public override string ToString() => Text;
}
