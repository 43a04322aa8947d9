namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>
/// Keeps the errors of a game that nobody watches, whether or not they are logged: tests, pictures and scripts fail by them.
/// A game that a person plays has no watch. It may be told of errors from any thread.
/// </summary>
public sealed class ErrorWatch
{
    private readonly List<string> errors = [];
    private readonly List<string> expected = [];

    /// <summary>The watch of the current game; none when it has none.</summary>
    public static ErrorWatch? Current => GameContext.CurrentOrNull?.Find<ErrorWatch>();

    /// <summary>The errors so far that nobody has expected.</summary>
    public IReadOnlyList<string> Unexpected
    {
        get
        {
            lock (errors)
            {
                return errors.FindAll(error => !expected.Exists(part => error.Contains(part, StringComparison.Ordinal)));
            }
        }
    }

    /// <summary>Gives the current game a watch, unless it has one.</summary>
    public static ErrorWatch Begin() => GameContext.Current.Get<ErrorWatch>();

    /// <summary>Allows the errors, past and to come, that hold one of these texts.</summary>
    public void Expect(params ReadOnlySpan<string> parts)
    {
        lock (errors)
        {
            expected.AddRange(parts);
        }
    }

    public void Note(string error)
    {
        lock (errors)
        {
            errors.Add(error);
        }
    }
}
