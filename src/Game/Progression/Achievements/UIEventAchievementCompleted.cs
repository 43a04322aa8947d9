namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>Asks the screen to queue the notice of a completed achievement.</summary>
public sealed class UIEventAchievementCompleted(AchiveData data) : BaseEvent
{
    public AchiveData Data { get; } = data;
}
