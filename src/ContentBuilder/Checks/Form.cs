/*
 * Turns a written form into a tree of Form objects that can test the text of a cell. Parse cuts
 * the form at its outermost separator and calls itself on the parts until only single values are
 * left. FindFault goes down the same tree with the cell's text and returns the first fault it
 * meets, or null.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>The written form of a cell: a single value, or parts between separators.</summary>
internal abstract class Form
{
    // The outermost separator first: a cell is cut at bars, its parts at semicolons, and so on.
    private const string Separators = "|;:-";

    /// <summary>What is wrong with a text, or none.</summary>
    public abstract string? FindFault(string text, TableRow row, Place place);

    public static Form Parse(string form, Names names)
    {
        foreach (char separator in Separators)
        {
            if (form.Contains(separator))
            {
                string[] parts = form.Split(separator);
                // A last part of "..." or "floors" makes a list whose parts all share the form
                // before it; otherwise each part has a form of its own. So "a:b;..." is a list cut
                // at semicolons, and each of its parts a pair cut at the colon.
                return parts[^1] is "..." or "floors"
                    ? new ListForm(separator, Parse(string.Join(separator, parts[..^1]), names), parts[^1] == "floors" ? names.FloorsOf : null)
                    : new TupleForm(separator, [.. parts.Select(part => Parse(part, names))]);
            }
        }

        return new ValueForm(form, names);
    }

    private sealed class ListForm(char separator, Form part, Func<TableRow, int>? count) : Form
    {
        public override string? FindFault(string text, TableRow row, Place place)
        {
            string[] parts = text.Split(separator);
            // The wanted number comes from the row, so one form can ask for different lengths in
            // different rows. After "..." count is null and any length will do.
            return count != null && parts.Length != count(row)
                ? $"{parts.Length} parts for {count(row)} floors"
                : parts.Select(item => part.FindFault(item, row, place)).FirstOrDefault(fault => fault != null);
        }
    }

    private sealed class TupleForm(char separator, IReadOnlyList<Form> forms) : Form
    {
        public override string? FindFault(string text, TableRow row, Place place)
        {
            string[] parts = text.Split(separator);
            return parts.Length != forms.Count
                ? $"\"{text}\" has {parts.Length} parts"
                : parts.Zip(forms, (item, form) => form.FindFault(item, row, place)).FirstOrDefault(fault => fault != null);
        }
    }

    private sealed class ValueForm(string form, Names names) : Form
    {
        private readonly bool mayBeNone = form.EndsWith('?');
        private readonly Func<string, Place, string?> test = names.TestOf(form.TrimEnd('?'));

        /// <summary>
        /// 0, -1 and NULL pass untested only where the form ended in a question mark.
        /// </summary>
        public override string? FindFault(string text, TableRow row, Place place) =>
            mayBeNone && text is "0" or "-1" or "NULL" ? null : test(text, place);
    }
}
