/*
 * Resolves the $ uses in table rows to plain text. Apply works out a row's own numbers, derives a
 * card's saved values from them and then fills the row's cells, while Fill puts one row's numbers
 * into a cell that may belong to another. Both end in ValueOf, which evaluates declarations
 * recursively and notes in a shared set which numbers reached an effect. TellOfIdleNumbers reads
 * that set, so it belongs after the last Apply and Fill; Borrow reads stored results, so it needs
 * the lending row applied first.
 */
namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Text.RegularExpressions;
using Dusmere.ProtoConfig;

/// <summary>
/// A row names its numbers once, "numbers: { damage: 6 }", and its cells and intentions use them: $damage, $(damage*2), another
/// row's $buff_keen.damage, or $#damage for its place among a card's saved values.
/// </summary>
internal sealed partial class RowNumbers(IReadOnlyList<TableRow> rows, Report report)
{
    public const string Column = "numbers";

    /// <summary>
    /// Built once from the rows that have the column at construction. Names may repeat here;
    /// ValueOf and Borrow accept a name only when exactly one row bears it.
    /// </summary>
    private readonly ILookup<string, TableRow> named = rows.Where(row => row.Cells.ContainsKey(Column)).ToLookup(row => row.Name);
    /// <summary>
    /// Filled by ValueOf when a use counts as an effect, and read by TellOfIdleNumbers.
    /// </summary>
    private readonly HashSet<(string Row, string Number)> effective = [];
    /// <summary>
    /// The numbers whose evaluation is under way, which is how ValueOf notices a circle.
    /// </summary>
    private readonly HashSet<(string Row, string Number)> beingRead = [];

    public static bool AreUsedIn(YamlEntry cell) => cell.Text?.Contains('$') == true || cell.Items?.Any(AreUsedIn) == true;

    /// <summary>Works out the row's numbers and puts them into its own cells.</summary>
    public void Apply(TableRow row)
    {
        foreach (var number in Declared(row))
        {
            // Working out a declaration is no effect in itself, otherwise no number could ever be
            // found idle.
            row.Numbers[number.Key] = ValueOf(row, number.Key, number.Place, isEffect: false);
        }

        if (row.Row is NewCard)
        {
            DeriveSavedValues(row);
        }

        // The numbers column keeps its formulas, because AreUsedIn looks at Text and Items but not
        // at Entries. ValueOf and TellOfIdleNumbers still need them unfilled. The list is taken
        // before the loop writes to the same cells.
        foreach (var cell in row.Cells.Values.Where(AreUsedIn).ToList())
        {
            row.Cells[cell.Key] = Fill(cell, row, cell.Place);
        }
    }

    /// <summary>A cell with the numbers of a row in it.</summary>
    /// <param name="place">Where to tell of a number that the row lacks.</param>
    public YamlEntry Fill(YamlEntry cell, TableRow row, Place place) => cell with
    {
        Text = cell.Text == null ? null : Fill(cell.Text, row, place, isEffect: cell.Key != nameof(NewCard.CardfaceNum)),
        Items = cell.Items?.Select(item => Fill(item, row, place)).ToList(),
    };

    /// <summary>A number that only texts and faces show can drift away from what really happens.</summary>
    public void TellOfIdleNumbers()
    {
        foreach (var row in rows.Where(row => !row.HasMistakes))
        {
            // A number that is itself a formula is exempt; the plain ones must reach an effect, if
            // only through a formula. With "damage: 6, double: $(damage*2)", $double in an
            // intention marks both, but in CardfaceNum it marks neither, and damage is reported.
            foreach (var number in Declared(row).Where(number => !AreUsedIn(number) && !effective.Contains((IdOf(row), number.Key))))
            {
                report.Error(
                    row.Place, $"the number \"{number.Key}\" has no effect: write ${number.Key} in an intention or a cell of this row");
            }
        }
    }

    /// <summary>The value of "row.number"; none when there is no such thing.</summary>
    public string? Borrow(string name) =>
        name.Split('.') is [var row, var number] && named[row].ToList() is [var owner] ? owner.Numbers.GetValueOrDefault(number) : null;

    private void DeriveSavedValues(TableRow card)
    {
        const string Saved = nameof(NewCard.SavedValues), Face = nameof(NewCard.CardfaceNum);
        // Only an empty or "NULL" cell may stand here. Apply must therefore run once per card: a
        // second run would meet the derived values and refuse them.
        if (card.Cells.GetValueOrDefault(Saved) is { Text: not (null or "" or "NULL") } saved)
        {
            Refuse(
                card,
                saved.Place,
                $"{Saved} follow from the card's numbers: "
                + $"write \"{Column}: {{ damage: 6 }}\", $damage in its intention and {{damage}} in its text");
        }

        if (card.Cells.GetValueOrDefault(Face) is { Text: not "0" } face && !AreUsedIn(face))
        {
            Refuse(card, face.Place, $"{Face} follows from the card's numbers: write $damage or $(damage*2)");
        }

        if (card.Numbers.Count > 0)
        {
            // The order of declaration is the order of the values: "damage: 6, block: 4" gives
            // "6;4". $# counts the same declarations from 1, so $#block becomes 2.
            card.Cells[Saved] = new YamlEntry(Saved, card.PlaceOf(Column), string.Join(';', card.Numbers.Values), null, null);
        }
    }

    private string Fill(string text, TableRow row, Place place, bool isEffect) => Use().Replace(text, use =>
    {
        if (use.Groups["sum"].Success)
        {
            return WorkOut(use.Groups["sum"].Value, row, place, isEffect);
        }

        string name = use.Groups["name"].Value;
        // Evaluated even for $#, where the value is dropped, so that an unknown name is reported
        // and a known one can count as used.
        string value = ValueOf(row, name, place, isEffect);
        return use.Groups["place"].Success ? $"{Declared(row).FindIndex(number => number.Key == name) + 1}" : value;
    });

    /// <summary>From left to right, as the battle's expressions.</summary>
    private string WorkOut(string sum, TableRow row, Place place, bool isEffect)
    {
        // The captured operator stays in the result, so operands have even indexes and operators
        // odd ones: "damage*2+1" gives damage, *, 2, +, 1. There is no precedence: 1+2*3 is 9.
        string[] pieces = Operator().Split(sum);
        decimal total = Operand(pieces[0]);
        for (int i = 1; i < pieces.Length; i += 2)
        {
            decimal operand = Operand(pieces[i + 1]);
            // The last arm is division, the only other sign that Operator splits at. A zero
            // divisor is reported and replaced by the 1 that Refuse returns, so the sum still
            // ends.
            total = pieces[i] switch
            {
                "+" => total + operand,
                "-" => total - operand,
                "*" => total * operand,
                _ => total / (operand != 0 ? operand : Parse(Refuse(row, place, $"$({sum}) divides by 0")) ?? 1),
            };
        }

        // Rounds to four decimals and drops trailing zeros: 10/4 gives 2.5 and 1/3 gives 0.3333.
        return total.ToString("0.####", CultureInfo.InvariantCulture);

        decimal Operand(string word) => Parse(word) ?? Parse(ValueOf(row, word.Trim(), place, isEffect)) ?? 0;
    }

    /// <summary>
    /// Evaluates the declaration afresh instead of reading row.Numbers, so a row can use a lender
    /// that has not been applied yet. The result can be parsed as a number even after a mistake.
    /// </summary>
    private string ValueOf(TableRow asker, string name, Place place, bool isEffect)
    {
        var owner = asker;
        if (name.Split('.') is [var other, var borrowed])
        {
            if (named[other].ToList() is not [var lender])
            {
                return Refuse(asker, place, $"no single row with numbers is named \"{other}\""
                    + Spelling.Hint(other, named.Select(group => group.Key)));
            }

            (owner, name) = (lender, borrowed);
        }

        if (Declared(owner).Find(number => number.Key == name) is not { } declared)
        {
            return Refuse(asker, place, $"{IdOf(owner)} has no number \"{name}\""
                + Spelling.Choices(name, [.. Declared(owner).Select(number => number.Key)]));
        }

        // With "a: $b, b: $a", asking for a enters a, then b, then meets a again and gets 1. This
        // exit leaves the entry alone, since the outer call that added it also removes it.
        if (!beingRead.Add((IdOf(owner), name)))
        {
            return Refuse(asker, place, $"the number \"{name}\" follows from itself");
        }

        // The formula sees its owner's numbers, not the asker's, and isEffect travels along so
        // that the numbers beneath it are marked too.
        string value = Fill(declared.Text!, owner, declared.Place, isEffect);
        beingRead.Remove((IdOf(owner), name));
        if (isEffect)
        {
            effective.Add((IdOf(owner), name));
        }

        return Parse(value) != null ? value : Refuse(asker, declared.Place, $"{name}: \"{value}\" is no number");
    }

    /// <summary>Gives a harmless number, so that one slip is one mistake.</summary>
    private string Refuse(TableRow row, Place place, string message)
    {
        row.HasMistakes = true;
        report.Error(place, message);
        return "1";
    }

    /// <summary>
    /// Keeps the written order, which $# relies on, and passes over entries without text, so
    /// ValueOf can rely on declared.Text.
    /// </summary>
    private static List<YamlEntry> Declared(TableRow row) =>
        [.. row.Cells.GetValueOrDefault(Column)?.Entries?.Where(number => number.Text != null) ?? []];

    private static string IdOf(TableRow row) => $"{row.Table} {row.Key}";

    private static decimal? Parse(string text) =>
        decimal.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out decimal number) ? number : null;

    /// <summary>
    /// Three forms: $#name without a dot, $name or $row.name, and $(sum) without inner parentheses.
    /// A dot belongs to the name only if a word follows, so "$damage." leaves the full stop in
    /// place.
    /// </summary>
    [GeneratedRegex(@"\$(?:(?<place>#)(?<name>\w+)|(?<name>\w+(?:\.\w+)?)|\((?<sum>[^()]*)\))")]
    private static partial Regex Use();

    [GeneratedRegex("([-+*/])")]
    private static partial Regex Operator();
}
