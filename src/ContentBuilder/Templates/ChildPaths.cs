/*
 * Looks through the source text for calls of Find, Need and FindBelow with a quoted path, and
 * reports those whose path no fitting template holds. Check collects the calls, and IsThere
 * settles each against the outlines, the object lists of the templates by template path. Since it
 * reads text, not compiled code, a path held in a variable goes unseen.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using Dusmere.Engine;

/// <summary>
/// Are the children there that the code finds by a path in quotes? Below a component's own object the path must be exact. Below
/// any other it must occur in the component's templates, or in one that its file names. A binding is checked more closely.
/// </summary>
internal sealed partial class ChildPaths(BuildContext context, Dictionary<string, IReadOnlyList<TemplateObject>> outlines)
{
    public void Check()
    {
        var files = context.Code;

        // Figures make objects for their parts, and code makes some of its own.
        HashSet<string> madeElsewhere =
        [
            .. context.Elements("Figures").Select(found => (string?)found.Element.Attribute("name") ?? ""),
            .. files.SelectMany(file => Naming().Matches(file.Text)).Select(match => match.Groups[1].Value),
        ];
        foreach (var file in files)
        {
            foreach (Match search in Search().Matches(file.Text))
            {
                string path = search.Groups["path"].Value.TrimEnd('/');
                // Only the last name of the path counts for things made elsewhere: "Body/Arm"
                // passes as soon as anything makes an "Arm".
                if (!file.IsComment(search.Index) && !madeElsewhere.Contains(path.Split('/')[^1]) && !IsThere(file, search, path))
                {
                    string part = search.Groups["class"].Success ? $" with a {search.Groups["class"].Value}" : "";
                    context.Report.Error(file.PlaceOf(search.Index), $"the templates of this code have no child \"{path}\"{part}");
                }
            }
        }
    }

    private bool IsThere(SourceFile file, Match search, string path)
    {
        // The match runs from the call backwards, so it finds the nearest class above it. The
        // pattern wants a word at the very start of the line, which passes over indented, nested
        // classes.
        string owner = ClassName().Match(file.Text, search.Index).Groups[1].Value;
        string wanted = search.Groups["class"].Value;
        var own = outlines.Values.Where(objects => objects.Any(thing => Has(thing, owner))).ToList();
        // FindBelow is left out because its path need not start right below the object. A class
        // that sits in no template also takes the looser check further down.
        if (own.Count > 0 && IsOfOwnObject().IsMatch(file.Text.AsSpan(0, search.Index)) && search.Groups["call"].Value != "FindBelow")
        {
            return own.Exists(objects =>
                objects.Any(top => Has(top, owner)
                    && objects.Any(child => child.Path == $"{top.Path}/{path}" && Fits(child))));
        }

        // A template counts as named when its last name stands before a closing quote:
        // "Templates/UI/Shop" is found through Shop", but through BookShop" as well.
        var named = outlines
            .Where(outline => file.Text.Contains(outline.Key.Split('/')[^1] + '"', StringComparison.Ordinal))
            .Select(outline => outline.Value);
        // The slash in front keeps names whole: "Panel/Title" fits "Window/Panel/Title", but not
        // "Window/BigPanel/Title".
        return (own.Count > 0 ? own.Concat(named) : outlines.Values)
            .Any(objects => objects.Any(child => child.Path.EndsWith('/' + path, StringComparison.Ordinal) && Fits(child)));

        bool Fits(TemplateObject child) => wanted.Length == 0 || Has(child, wanted);
    }

    private static bool Has(TemplateObject thing, string className) => thing.Components.Any(type => Is(type, className));

    /// <summary>
    /// A search may ask for a base class or an interface, so the type's ancestors are tried by name
    /// too.
    /// </summary>
    private static bool Is(Type? type, string name) =>
        type is not null && (type.Name == name || type.GetInterface(name) is not null || Is(type.BaseType, name));

    /// <summary>The engine's services find other things than children.</summary>
    [GeneratedRegex(
        @"\.(?<!(?:Current|Instance|[Ss]cenes|[Tt]emplates|[Ff]igures|[Mm]aterials|InputScript|WindowSamples)\.)"
        + """(?<call>Find|Need|FindBelow)(?:<(?<class>\w\w+)>)?\("(?<path>[^"]+)"(?:\)|, (?:includeHidden|true))""")]
    private static partial Regex Search();

    [GeneratedRegex("""(?:new SceneObject\(|\bName = |\.Make\()"([^"]+)["]""")]
    private static partial Regex Naming();

    [GeneratedRegex(@"^\w[\w ]* class (\w+)", RegexOptions.RightToLeft | RegexOptions.Multiline)]
    private static partial Regex ClassName();

    [GeneratedRegex(@"(?<![.\w])Object\z", RegexOptions.RightToLeft)]
    private static partial Regex IsOfOwnObject();
}
