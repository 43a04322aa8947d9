namespace Dusmere.Game;

/// <summary>One long list: the completed achievements, those in progress, both or none.</summary>
[TemplatePath("Zhucaidan/UIAchivement")]
public sealed class UIAchivement : OlderAchievementWindow
{
    public override void FreshUi() => Show(Chosen);
}
