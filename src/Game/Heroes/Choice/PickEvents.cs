namespace Dusmere.Events;

using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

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

/// <summary>Asks for the talents of a job.</summary>
public sealed class CampsiteEventPopTalentWindow(JobData job) : BaseEvent
{
    public JobData Job { get; } = job;
}
