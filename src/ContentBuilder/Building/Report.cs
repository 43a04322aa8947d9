namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.IO;
using System.Linq;

/// <summary>Collects every mistake of a step, from any thread, so that an author sees them all at once.</summary>
internal sealed class Report
{
    private readonly ConcurrentQueue<string> errors = [];
    private readonly ConcurrentQueue<string> warnings = [];

    public bool HasErrors => !errors.IsEmpty;

    /// <summary>Writes the advice of all steps, then their mistakes, file by file and each one once.</summary>
    public static void Print(IReadOnlyList<Report> reports, TextWriter output)
    {
        foreach (string line in InOrder(reports.SelectMany(report => report.warnings))
            .Concat(InOrder(reports.SelectMany(report => report.errors))))
        {
            output.WriteLine(line);
        }
    }

    public void Error(Place place, string message) => Error($"{place}: error: {message}");

    public void Errors(Place place, string lead, IEnumerable<string> messages)
    {
        foreach (string message in messages)
        {
            Error(place, lead + message);
        }
    }

    /// <summary>Takes a line that names its place itself.</summary>
    public void Error(string line) => errors.Enqueue(line);

    /// <summary>Advice: the game works, but could be better. Whatever would go wrong in play is an error.</summary>
    public void Warning(Place place, string message) => warnings.Enqueue($"{place}: warning: {message}");

    private static IEnumerable<string> InOrder(IEnumerable<string> lines) => lines.Distinct()
        .OrderBy(line => line.Split(':')[0], StringComparer.Ordinal)
        .ThenBy(line => line.Split(':') is [_, var number, ..] && int.TryParse(number, out int place) ? place : 0);
}
