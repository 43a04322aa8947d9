namespace Dusmere.Events;

using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>The hero choice looks at another job.</summary>
public sealed class UpdateUICharactorFootUI(Job_Type jobType) : BaseEvent
{
    public Job_Type JobType { get; } = jobType;
}

/// <summary>Shows or hides what the hero choice tells about the job.</summary>
public sealed class ShowHeroInfoEvent(bool isShow) : BaseEvent
{
    public bool isShow { get; } = isShow;
}
