/*
 * Searches the source text for calls that take the name of a text or sound, and reports names that
 * don't exist. Run first builds a lookup from the name of a call to the positions and kinds of
 * such arguments, partly from the Known list and partly by reflection over parameter names. It
 * then finds calls by pattern, cuts out their arguments and looks up each quoted name. Calls are
 * told apart by name alone, so methods that share a name share their positions.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Text.RegularExpressions;

/// <summary>Do the texts and sounds exist that the code names in quotes? Names that it puts together are left to the tests.</summary>
internal sealed partial class NamesInCode : ICheck
{
    /// <summary>
    /// This value is handed to context.Assets.Need as the kind, so it must be one that is known
    /// there. The other two only choose a branch in Need.
    /// </summary>
    private const string Text = "text";
    private const string Effect = "effect";
    private const string SoundKey = "sound key";

    /// <summary>The calls whose first argument is such a name.</summary>
    private static readonly (string Call, string Kind)[] Known =
    [
        ("GetString", Text), ("ShowTipByKey", Text), ("SetTextByKey", Text), ("SetInfoKey", Text), ("UIEventShowTip", Text), ("Tip", Text),
        ("Shot", Effect), ("ShotReturnLength", Effect), ("ShotWithVolume", Effect), ("GetSoundEffects", SoundKey),
    ];

    public void Run(ContentTables tables, BuildContext context)
    {
        // One call can have several positions, and a lookup gives an empty sequence for an unknown
        // call, which the loop relies on to skip it.
        var calls = Known.Select(known => (known.Call, Place: 0, known.Kind))
            .Concat(CallsWithTextKeys())
            .Distinct()
            .ToLookup(call => call.Call);
        foreach (var file in context.Code)
        {
            foreach (var match in Call().EnumerateMatches(file.Text))
            {
                // The match ends with the opening bracket, which is cut off here. The arguments
                // start right behind it.
                string call = file.Text.Substring(match.Index, match.Length - 1);
                var places = call == "Text" && file.Path.EndsWith(".Sample.cs", StringComparison.Ordinal) ? [(call, 0, Text)] : calls[call];
                if (!places.Any() || file.IsComment(match.Index) || IsForeign(file, match.Index, call))
                {
                    continue;
                }

                var arguments = file.ArgumentsAt(match.Index + match.Length);
                // A call may leave out optional arguments or mean a shorter overload, so positions
                // beyond its last argument are passed over.
                foreach (var (_, place, kind) in places.Where(found => found.Place < arguments.Count))
                {
                    // An argument can hold several names: won ? "a" : "b" gives both a and b,
                    // while "a" + number gives none.
                    foreach (Match name in Quoted().Matches(arguments[place]))
                    {
                        context.Report.Errors(file.PlaceOf(match.Index), "", Need(kind, name.Groups["name"].Value));
                    }
                }
            }
        }

        IEnumerable<string> Need(string kind, string name) => kind switch
        {
            Effect => context.Assets.Need("sound", "FX/" + name),
            SoundKey => SoundRows.Need(tables, name),
            _ => context.Assets.Need(kind, name),
        };
    }

    /// <summary>A parameter joins by its name.</summary>
    private static IEnumerable<(string Call, int Place, string Kind)> CallsWithTextKeys()
    {
        const BindingFlags All =
            BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;
        // Constructors join under the name of their type, as they are written after new. For an
        // extension method the receiver is not counted: a textKey at position 1 is the first
        // argument of the call, place 0.
        return from type in typeof(Game.GameStart).Assembly.GetTypes()
               from method in type.GetMethods(All).Concat<MethodBase>(type.GetConstructors(All))
               from parameter in method.GetParameters()
               where parameter.Name is "textKey" or "titleKey" or "tipKey" or "languageKey"
               let skipped = method.IsDefined(typeof(System.Runtime.CompilerServices.ExtensionAttribute)) ? 1 : 0
               where parameter.Position >= skipped
               select (method.IsConstructor ? type.Name : method.Name, parameter.Position - skipped, Text);
    }

    /// <summary>Other things have a GetString too.</summary>
    private static bool IsForeign(SourceFile file, int index, string call) =>
        call == "GetString" && !OfTexts().IsMatch(file.Text.AsSpan(0, index));

    [GeneratedRegex(@"\b[A-Z]\w+\(")]
    private static partial Regex Call();

    /// <summary>One name alone, or each result of a choice. Words with spaces are for the log.</summary>
    [GeneratedRegex("""(?<=^|\?\s*|:\s*|=>\s*)"(?<name>[^" ]+)"(?=\s*(?:$|[:,)}]))""")]
    private static partial Regex Quoted();

    /// <summary>
    /// The text before the call must end with this, so Texts.GetString counts and reader.GetString
    /// does not. Matching from the right tests the end first instead of searching the file from its
    /// start.
    /// </summary>
    [GeneratedRegex(@"(?:[Tt]exts|LocalizationManager\.Instance)\.\z", RegexOptions.RightToLeft)]
    private static partial Regex OfTexts();
}
