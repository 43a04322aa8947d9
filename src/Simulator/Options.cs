namespace Dusmere.Simulator;

using System.Collections.Generic;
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
    [
        (int)Job_Type.Warrior,
        (int)Job_Type.Samurai,
        (int)Job_Type.Paladin,
        (int)Job_Type.Necromancer,
        (int)Job_Type.Elementalist,
        (int)Job_Type.Alchemist,
    ];

    public IReadOnlyList<Telling> Tellings { get; init; } = Telling.All;

    /// <summary>The file in which a survey notes each run, as a line of JSON.</summary>
    public string? Records { get; init; }

    public IReadOnlyList<MonsterConfig> Monsters() => [.. Catalogue.Monsters().Where(row => row.ID == (Monster ?? row.ID))];

    /// <summary>Each seed has a million runs of its own.</summary>
    public int SeedOfRun(int number) => unchecked((Seed * 1_000_003) + number);

    public bool IsAdded(BattleData_Card card) => Added.Contains(card.config.id);
}
