namespace Dusmere.Game;

/// <summary>The last of a job's chapters was passed.</summary>
public sealed class DataEventPassAllChapter(bool isFirst) : BaseEvent
{
    public bool IsFirst { get; } = isFirst;
}
