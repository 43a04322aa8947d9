namespace Dusmere.Analytics;

using Dusmere.Game;
using Dusmere.QellData;

/// <summary>The opening movie begins.</summary>
public sealed class StatEventPlotStart : BaseEvent;

/// <summary>The opening movie has ended.</summary>
public sealed class StatEventPlotEnd : BaseEvent;

public sealed class StatEventMainMenuEnterGame : BaseEvent;

public sealed class StatEventSelectRoleEnterGame : BaseEvent;

/// <summary>The run in play meets a monster.</summary>
public abstract class StatEventMonster(int monsterId) : BaseEvent
{
    public int MonsterId { get; } = monsterId;

    public JobData? Job { get; } = PlayerData.Instance.JobData;
}

/// <summary>The battle scene is set up.</summary>
public sealed class StatEventChallengeMonster(int monsterId) : StatEventMonster(monsterId);

/// <summary>A battle is won; the account enters the monster in its book.</summary>
public sealed class StatEventKillMonster(int monsterId) : StatEventMonster(monsterId);

/// <summary>A chapter's floors were built.</summary>
public sealed class StatEventEnterChapter(Chapter chapter) : BaseEvent
{
    public Chapter Chapter { get; } = chapter;

    public JobData? Job { get; } = AccountDataManager.Instance.CurrentJob;
}

/// <summary>A chapter was passed and the next one is open.</summary>
public sealed class StatEventPassChapter(Chapter chapter) : BaseEvent
{
    public Chapter Chapter { get; } = chapter;
}

/// <summary>A floor's scene was built.</summary>
public sealed class StatEventEnterDungon(Dungeon dungeon) : BaseEvent
{
    public Dungeon Dungeon { get; } = dungeon;
}

/// <summary>The hero leaves a floor for the next one.</summary>
public sealed class StatEventPassDungon(Dungeon dungeon) : BaseEvent
{
    public Dungeon Dungeon { get; } = dungeon;
}
