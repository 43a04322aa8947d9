namespace Dusmere.Game;

using System;
using System.Globalization;

/// <summary>
/// The parameters that an effect function reads. An entry is held against them once, when its row is read, so the content
/// builder finds a faulty row and the function itself need check nothing.
/// </summary>
public sealed class Signature(params ParameterKind[] kinds)
{
    private const string Repeat = ";...";

    /// <summary>The parameters of a form, such as "Buff-...;number".</summary>
    public Signature(string form)
        : this(form.Length == 0 ? [] : Array.ConvertAll(form.Replace(Repeat, "").Split(';'), KindOf)) =>
        Surplus = form.Length == 0 ? Surplus.Ignored : form.EndsWith(Repeat, StringComparison.Ordinal) ? Surplus.Repeated : Surplus.Refused;

    public Surplus Surplus { get; init; }

    /// <summary>A number that can't be read refuses the entry; otherwise it counts as 0.</summary>
    public bool IsStrict { get; init; }

    /// <summary>The error for a wrong number of parameters: {0} is the entry, {1} the number needed, {2} the number found.</summary>
    public string CountError { get; init; } = "Func {0} : paras count error, need[{1}], now [{2}]";

    internal static ParameterKind KindOf<T>() =>
        typeof(T) == typeof(int) ? ParameterKind.Whole : typeof(T) == typeof(float) ? ParameterKind.Number : ParameterKind.Word;

    // Names are numbers by the time that the game reads them.
    private static ParameterKind KindOf(string part) => part.TrimEnd('?').Split('(')[0] switch
    {
        _ when part.Contains('-') => ParameterKind.Ids,
        "number" or "share" => ParameterKind.Number,
        "word" or "text" or "sound" or "property" or "operand" or "expression" => ParameterKind.Word,
        _ => ParameterKind.Whole,
    };

    /// <summary>Whether the entry can be run; whatever is wrong with it is reported.</summary>
    internal bool Accepts(ParameterText entry, Action<string> report)
    {
        bool isShort = entry.Count < kinds.Length;
        if (isShort || (entry.Count > kinds.Length && Surplus is Surplus.Refused or Surplus.Reported))
        {
            report(string.Format(CultureInfo.InvariantCulture, CountError, entry, kinds.Length, entry.Count));
            if (isShort || Surplus == Surplus.Refused)
            {
                return false;
            }
        }

        bool isReadable = true;
        for (int i = 1; i <= (Surplus == Surplus.Repeated ? entry.Count : kinds.Length); i++)
        {
            var kind = kinds[int.Min(i, kinds.Length) - 1];
            if (!entry.Is(i, kind))
            {
                report($"can not convert the string to {(kind == ParameterKind.Whole ? "int" : "float")} [{entry[i]}]");
                isReadable = false;
            }
        }

        return isReadable || !IsStrict;
    }
}
