namespace Dusmere.Game;

internal sealed class UIAchivementSample : AchievementSample<UIAchivement>;

internal sealed class NewUIAchievementSample : AchievementSample<NewUIAchievement>;
