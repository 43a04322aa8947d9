namespace Dusmere.Game;

/// <summary>Carries one report to the analytics manager.</summary>
public sealed class AnalyticsEvent(AnalyticsParams? eventParams) : BaseEvent
{
    public AnalyticsParams? EventParams { get; } = eventParams;
}
