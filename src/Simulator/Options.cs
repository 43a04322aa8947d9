namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;

public sealed record Options
{
    public int Job { get; init; } = 1;

    /// <summary>None: all, one after the other.</summary>
    public int? Monster { get; init; }

    public int Count { get; init; } = 100;

    public int Seed { get; init; } = 1;

    public bool IsSensible { get; init; }

    /// <summary>The colour of cards on which the sensible player has set his heart; none: whatever is best.</summary>
    public CardColorType? Plan { get; init; }

    public int Threads { get; init; } = 1;

    public bool IsJson { get; init; }

    /// <summary>Cards that join the hero's first deck.</summary>
    public IReadOnlyList<int> Added { get; init; } = [];

    /// <summary>Cards that join it before those.</summary>
    public IReadOnlyList<int> First { get; init; } = [];

    /// <summary>Who fights the battles; none: the hero as he begins his first run.</summary>
    public TypicalHeroes? Heroes { get; init; }

    public bool WantsFirstDeck { get; init; }

    public int Difficulty { get; init; }

    public GameMode Mode { get; init; } = GameMode.NormalMode;

    /// <summary>All talents of the hero are learnt, all cards and runes opened.</summary>
    public bool IsAccountFull { get; init; }

    /// <summary>The difficulty counts as cleared before, so key cards drop and open the fourth floor.</summary>
    public bool SeeksLastPage { get; init; }

    /// <summary>The number of the first run, to play one of many again.</summary>
    public int From { get; init; }

    public bool WantsDiary { get; init; }

    /// <summary>Is told every fight, turn by turn.</summary>
    public TextWriter? Diary { get; init; }

    /// <summary>Is told now and then how far long work has come.</summary>
    public TextWriter Progress { get; init; } = TextWriter.Null;

    /// <summary>Runs go through the real screens, by taps and drags.</summary>
    public bool IsOnScreen { get; init; }

    public Haste Haste { get; init; }

    /// <summary>The folder for a picture of each scene and window that is met on the screen.</summary>
    public string? Pictures { get; init; }

    /// <summary>The built game, to be started and killed.</summary>
    public string? Program { get; init; }

    /// <summary>Of each card that is tried.</summary>
    public int? Copies { get; init; }

    /// <summary>The first and the last id of the cards that are tried.</summary>
    public (int First, int Last) Cards { get; init; } = (0, int.MaxValue);

    public (int First, int Last) Runes { get; init; } = (0, int.MaxValue);

    /// <summary>The heroes of a survey.</summary>
    public IReadOnlyList<int> Jobs { get; init; } =
        [(int)Job_Type.Warrior, (int)Job_Type.Samurai, (int)Job_Type.Paladin, (int)Job_Type.Necromancer, (int)Job_Type.Elementalist, (int)Job_Type.Alchemist];

    public IReadOnlyList<Telling> Tellings { get; init; } = Telling.All;

    /// <summary>The file in which a survey notes each run, as a line of JSON.</summary>
    public string? Records { get; init; }

    /// <summary>None when a word isn't understood.</summary>
    public static Options? Read(IEnumerable<string> args)
    {
        Options? options = new();
        var words = new Queue<string>(args);
        while (options is not null && words.TryDequeue(out string? name))
        {
            options = name == "--json" ? options with { IsJson = true }
                : name == "--last-page" ? options with { SeeksLastPage = true }
                : name == "--screen" ? options with { IsOnScreen = true }
                : name == "--diary" ? options with { WantsDiary = true }
                : words.TryDequeue(out string? value) ? options.With(name, value)
                : null;
        }

        return options;
    }

    public IReadOnlyList<MonsterConfig> Monsters() => [.. Catalogue.Monsters().Where(row => row.ID == (Monster ?? row.ID))];

    /// <summary>Each seed has a million runs of its own.</summary>
    public int SeedOfRun(int number) => unchecked((Seed * 1_000_003) + number);

    public bool IsAdded(BattleData_Card card) => Added.Contains(card.config.id);

    private Options? With(string name, string value)
    {
        int? parsed = int.TryParse(value, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : null;
        return (name, parsed) switch
        {
            ("--player", _) when value is "random" or "sensible" => this with { IsSensible = value == "sensible" },
            ("--monster", _) when value == "all" || parsed is not null => this with { Monster = parsed },
            ("--mode", _) when value is "normal" or "challenge" or "flip" => this with { Mode = Enum.Parse<GameMode>(value + "Mode", ignoreCase: true) },
            ("--account", _) when value is "fresh" or "full" => this with { IsAccountFull = value == "full" },
            ("--hand", _) when value is "calm" or "hasty" or "closing" => this with { Haste = Enum.Parse<Haste>(value, ignoreCase: true) },
            ("--pictures", _) => this with { Pictures = value },
            ("--program", _) => this with { Program = value },
            ("--records", _) => this with { Records = value },
            ("--only", _) when Telling.Named(value) is { Count: > 0 } tellings => this with { Tellings = tellings },
            ("--jobs", _) when value.ToIntList(',') is { Count: > 0 } jobs => this with { Jobs = jobs },
            ("--deck", _) when value is "first" or "typical" => this with { WantsFirstDeck = value == "first" },
            ("--difficulty", >= 0 and <= 3) => this with { Difficulty = number },
            ("--plan", _) when Enum.TryParse<CardColorType>(value, ignoreCase: true, out var plan) => this with { Plan = plan },
            ("--from", >= 0) => this with { From = number },
            ("--add", _) when value.ToIntList(',').Count == value.Split(',').Length => this with { Added = value.ToIntList(',') },
            ("--cards", _) when value.ToIntList('-') is [var first, var last] => this with { Cards = (first, last) },
            ("--runes", _) when value.ToIntList('-') is [var first, var last] => this with { Runes = (first, last) },
            ("--job", not null) => this with { Job = number },
            ("--seed", not null) => this with { Seed = number },
            ("--count", > 0) => this with { Count = number },
            ("--copies", > 0) => this with { Copies = number },
            ("--threads", > 0) => this with { Threads = number },
            _ => null,
        };
    }
}
