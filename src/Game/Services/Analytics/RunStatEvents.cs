namespace Dusmere.Analytics;

using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The opening movie begins.</summary>
public sealed class StatEventPlotStart : BaseEvent;

/// <summary>The opening movie has ended.</summary>
public sealed class StatEventPlotEnd : BaseEvent;

/// <summary>A chapter or a difficulty was chosen to be played.</summary>
public sealed class StatEventSelectChapterEnterGame : BaseEvent;

/// <summary>The battle scene is set up.</summary>
public sealed class StatEventChallengeMonster(int monsterId) : BaseEvent
{
    public int MonsterId { get; } = monsterId;

    public JobData? Job { get; } = PlayerData.Instance.JobData;
}

/// <summary>A chapter's floors were built.</summary>
public sealed class StatEventEnterChapter(Chapter chapter) : BaseEvent
{
    public Chapter Chapter { get; } = chapter;

    public Job_Type Job { get; } = (Job_Type)AccountDataManager.Instance.AccountData.currentJob;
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
