namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>Takes apart the cells that hold lists. No list at all differs from an empty one.</summary>
public sealed partial class ConfigureManager
{
    private const string NoList = "-1";

    /// <summary>The parts between bars; none for an empty cell.</summary>
    public static List<string>? SolveString(string? cell) => cell == "" ? null : Solve(cell, '|');

    public static List<string>? SolveStuffAndCount(string? cell) => Solve(cell, ';');

    public static List<string>? SolveColon(string? cell) => Solve(cell, ':');

    private static List<string>? Solve(string? cell, char separator)
    {
        if (cell is null or NoList)
        {
            return null;
        }

        var parts = new List<string>();
        foreach (string part in cell.Split(separator, StringSplitOptions.RemoveEmptyEntries))
        {
            parts.Add(part.Trim());
        }

        return parts;
    }
}
