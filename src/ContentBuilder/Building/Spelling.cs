namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;

/// <summary>Guesses what an author meant by a name that doesn't exist.</summary>
internal static class Spelling
{
    /// <summary>Gives "; did you mean "..."?" or nothing when no known name is near.</summary>
    public static string Hint(string name, IEnumerable<string> known)
    {
        string? best = null;

        // Short numbers are all near to one another.
        int bestDistance = (int.TryParse(name, out _) ? name.Length / 4 : Math.Max(2, name.Length / 3)) + 1;
        foreach (string candidate in known)
        {
            if (Math.Abs(candidate.Length - name.Length) < bestDistance
                && Distance(name, candidate) is var distance
                && distance < bestDistance)
            {
                (best, bestDistance) = (candidate, distance);
            }
        }

        return best == null ? "" : $"; did you mean \"{best}\"?";
    }

    /// <summary>The same, or else all known names when they are few.</summary>
    public static string Choices(string name, ICollection<string> known, int mostListed = 12) =>
        Hint(name, known) is { Length: > 0 } hint ? hint
            : known.Count > 0 && known.Count <= mostListed ? $"; there are {string.Join(", ", known)}"
            : "";

    /// <summary>Number of letters to change, add, drop or swap with their neighbour.</summary>
    private static int Distance(string a, string b)
    {
        int[,] table = new int[a.Length + 1, b.Length + 1];
        for (int i = 0; i <= a.Length; i++)
        {
            for (int j = 0; j <= b.Length; j++)
            {
                if (i == 0 || j == 0)
                {
                    table[i, j] = i + j;
                    continue;
                }

                int cost = char.ToLowerInvariant(a[i - 1]) == char.ToLowerInvariant(b[j - 1]) ? 0 : 1;
                table[i, j] = Math.Min(Math.Min(table[i - 1, j], table[i, j - 1]) + 1, table[i - 1, j - 1] + cost);
                if (i > 1 && j > 1 && a[i - 1] == b[j - 2] && a[i - 2] == b[j - 1])
                {
                    table[i, j] = Math.Min(table[i, j], table[i - 2, j - 2] + 1);
                }
            }
        }

        return table[a.Length, b.Length];
    }
}
