namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;

/// <summary>One way to play the game that a survey measures: a difficulty on some account, or a mode.</summary>
public sealed record Telling(
    string Name, int Difficulty = 0, bool IsAccountFull = false, GameMode Mode = GameMode.NormalMode, bool SeeksLastPage = false)
{
    public static IReadOnlyList<Telling> All { get; } =
    [
        .. Difficulties.Select(level => new Telling($"fresh{level}", level)),
        .. Difficulties.Select(level => new Telling($"full{level}", level, IsAccountFull: true)),
        .. Difficulties.Select(level => new Telling($"last{level}", level, IsAccountFull: true, SeeksLastPage: true)),
        new("challenge", Mode: GameMode.ChallengeMode),
        new("flip", Mode: GameMode.FlipMode),
    ];

    private static IEnumerable<int> Difficulties => Enumerable.Range(0, 4);

    /// <summary>Those whose names begin with one of the words: "fresh,full0".</summary>
    public static List<Telling> Named(string words) =>
        [.. All.Where(telling => words.Split(',').Any(word => telling.Name.StartsWith(word, StringComparison.Ordinal)))];

    public Options For(int job, Options options) =>
        options with { Job = job, Difficulty = Difficulty, IsAccountFull = IsAccountFull, Mode = Mode, SeeksLastPage = SeeksLastPage };
}
