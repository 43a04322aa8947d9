namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;

internal sealed record Options
{
    public const string Help = """
        battle [--job N] [--monster ID|all] [--count N] [--seed N] [--player random|sensible] [--threads N] [--add CARD,CARD] [--json]
          Plays whole battles of a new hero against a monster and tells how they went. --add: with more cards in the deck.
        cards [the same options] [--copies N]
          Tries every card that the hero can be offered: what changes when copies of it (2) join the deck, played at the best time?
        """;

    public int Job { get; private set; } = 1;

    /// <summary>None: all, one after the other.</summary>
    public int? Monster { get; private set; }

    public int Count { get; private set; } = 100;

    public int Seed { get; private set; } = 1;

    public bool IsSensible { get; private set; }

    public int Threads { get; private set; } = 1;

    public bool IsJson { get; private set; }

    /// <summary>Cards that join the hero's first deck.</summary>
    public IReadOnlyList<int> Added { get; init; } = [];

    /// <summary>Cards that join it before those.</summary>
    public IReadOnlyList<int> First { get; init; } = [];

    public Habit Habit { get; init; }

    public int Copies { get; private set; } = 2;

    public static Options? Read(IEnumerable<string> args)
    {
        var options = new Options();
        var words = new Queue<string>(args);
        while (words.TryDequeue(out string? name))
        {
            if (name == "--json")
            {
                options.IsJson = true;
            }
            else if (name == "--add" && words.TryDequeue(out string? cards))
            {
                options = options with { Added = cards.ToIntList(',') };
            }
            else if (!words.TryDequeue(out string? value) || !options.Set(name, value))
            {
                return null;
            }
        }

        return options;
    }

    public IReadOnlyList<int> Monsters()
    {
        if (Monster is { } one)
        {
            return [one];
        }

        using var game = new GameContext();
        using var scope = game.Enter();
        ConfigureManager.ShareTables();
        return [.. ConfigureManager.Instance.GetAllMonster().Keys];
    }

    private bool Set(string name, string value)
    {
        if (name == "--player")
        {
            IsSensible = value == "sensible";
            return value is "random" or "sensible";
        }

        if (name == "--monster" && value == "all")
        {
            return true;
        }

        if (!int.TryParse(value, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number))
        {
            return false;
        }

        switch (name)
        {
            case "--job":
                Job = number;
                return true;
            case "--monster":
                Monster = number;
                return true;
            case "--count":
                Count = number;
                return true;
            case "--seed":
                Seed = number;
                return true;
            case "--copies":
                Copies = number;
                return true;
            case "--threads":
                Threads = Math.Max(1, number);
                return true;
            default:
                return false;
        }
    }
}
