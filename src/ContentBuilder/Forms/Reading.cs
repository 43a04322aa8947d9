namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.Linq;

/// <summary>
/// What a form makes of a text: the text as the game reads it, with numbers in the place of names, and all that is wrong with it.
/// </summary>
internal sealed record Reading(string Text, params IEnumerable<string> Faults)
{
    public static Reading Join(string separator, IEnumerable<Reading> parts)
    {
        List<Reading> all = [.. parts];
        return new(string.Join(separator, all.Select(part => part.Text)), all.SelectMany(part => part.Faults));
    }
}
