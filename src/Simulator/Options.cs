namespace Dusmere.Simulator;

using System.Collections.Generic;
using System.Globalization;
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

    public int Threads { get; init; } = 1;

    public bool IsJson { get; init; }

    /// <summary>Cards that join the hero's first deck.</summary>
    public IReadOnlyList<int> Added { get; init; } = [];

    /// <summary>Cards that join it before those.</summary>
    public IReadOnlyList<int> First { get; init; } = [];

    public Habit Habit { get; init; }

    public int Copies { get; init; } = 2;

    /// <summary>None when a word isn't understood.</summary>
    public static Options? Read(IEnumerable<string> args)
    {
        Options? options = new();
        var words = new Queue<string>(args);
        while (options is not null && words.TryDequeue(out string? name))
        {
            options = name == "--json" ? options with { IsJson = true }
                : words.TryDequeue(out string? value) ? options.With(name, value)
                : null;
        }

        return options;
    }

    public IReadOnlyList<MonsterConfig> Monsters() => [.. Catalogue.Monsters().Where(row => row.ID == (Monster ?? row.ID))];

    public bool IsAdded(BattleData_Card card) => Added.Contains(card.config.id);

    private Options? With(string name, string value)
    {
        int? parsed = int.TryParse(value, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : null;
        return (name, parsed) switch
        {
            ("--player", _) when value is "random" or "sensible" => this with { IsSensible = value == "sensible" },
            ("--monster", _) when value == "all" || parsed is not null => this with { Monster = parsed },
            ("--add", _) => this with { Added = value.ToIntList(',') },
            ("--job", not null) => this with { Job = number },
            ("--seed", not null) => this with { Seed = number },
            ("--count", > 0) => this with { Count = number },
            ("--copies", > 0) => this with { Copies = number },
            ("--threads", > 0) => this with { Threads = number },
            _ => null,
        };
    }
}
