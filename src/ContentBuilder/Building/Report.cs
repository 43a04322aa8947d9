namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.IO;
using System.Linq;

/// <summary>Collects every mistake of a build, so that an author sees them all at once.</summary>
internal sealed class Report(bool strict)
{
    private const int WarningsShown = 20;

    private readonly List<string> errors = [];
    private readonly List<string> warnings = [];

    public bool HasErrors => errors.Count > 0;

    public IReadOnlyList<string> Errors => errors;

    public void Error(Place place, string message) => Error($"{place}: error: {message}");

    /// <summary>Takes a line that names its place itself.</summary>
    public void Error(string line)
    {
        lock (errors)
        {
            // Two parts may read the same file.
            if (!errors.Contains(line))
            {
                errors.Add(line);
            }
        }
    }

    /// <summary>Something that the game can live with for now; an error in a strict build.</summary>
    public void Warning(Place place, string message)
    {
        if (strict)
        {
            Error(place, message);
            return;
        }

        lock (errors)
        {
            warnings.Add($"{place}: warning: {message}");
        }
    }

    public void Print(TextWriter output)
    {
        foreach (string warning in warnings.Take(WarningsShown))
        {
            output.WriteLine(warning);
        }

        if (warnings.Count > WarningsShown)
        {
            output.WriteLine($"... and {warnings.Count - WarningsShown} more warnings");
        }

        foreach (string error in errors)
        {
            output.WriteLine(error);
        }
    }
}
