namespace Dusmere.Game;

/// <summary>Either the completed achievements or those in progress, five to a page.</summary>
[TemplatePath("Zhucaidan/NewUIAchivement")]
public sealed class NewUIAchievement : OlderAchievementWindow
{
    private const int PerPageItemCount = 5;

    public PageTurner Pager { get; set; } = null!;

    public override void FreshUi() => Show(Pager.OnPage(Chosen));

    protected override void ExcuteTabChange() => Pager.Open(Chosen.Count, PerPageItemCount, FreshUi);
}
