namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.IO;
using System.IO.Enumeration;
using System.Linq;

/// <summary>Awaited.txt: the things that the content names already although they are still to be made. Anything else that is missing is a mistake.</summary>
internal sealed class Awaited
{
    private readonly Report report;
    private readonly List<(string Kind, string Pattern, Place Place)> lines = [];
    private readonly HashSet<Place> used = [];

    public Awaited(string file, Report report)
    {
        this.report = report;
        foreach (var (index, line) in (File.Exists(file) ? File.ReadAllLines(file) : []).Index())
        {
            var place = new Place(file, index + 1);
            if (line.Split('#')[0].Trim().Split(' ') is [var kind, var pattern])
            {
                lines.Add((kind, pattern, place));
            }
            else if (line.Split('#')[0].Trim().Length > 0)
            {
                report.Error(place, "a line is a kind and a name, such as: picture Runes/fire*");
            }
        }
    }

    public bool Has(string kind, string name)
    {
        var fitting = lines.FindAll(line => line.Kind == kind && FileSystemName.MatchesSimpleExpression(line.Pattern, name, ignoreCase: false));
        used.UnionWith(fitting.Select(line => line.Place));
        return fitting.Count > 0;
    }

    /// <summary>A line that excuses nothing any more would only hide the next slip.</summary>
    public void TellOfArrivals()
    {
        foreach (var (kind, pattern, place) in lines.Where(line => !used.Contains(line.Place)))
        {
            report.Warning(place, $"no {kind} \"{pattern}\" is missing any more: take this line out");
        }
    }
}
