namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.Engine;

/// <summary>The hero before the tale that he has come through, set up to have his picture taken.</summary>
[TemplatePath("PopWindow/UIShare_PassChapter")]
public sealed class UIShare_PassChapter : PopupWindow
{
    public Image hero_Icon { get; set; } = null!;

    public Image back { get; set; } = null!;

    public LocalizedText passDesc { get; set; } = null!;

    public void setInfo()
    {
        var tables = ConfigureManager.Instance;
        var run = PlayerData.Instance;
        var chapter = run.currentChapter is { } current ? tables.GetChapterConfig(current.id) : null;
        string boss = chapter is { BossID: > 0 } ? LocalizationManager.Instance.GetString(tables.GetMonster(chapter.BossID)?.name) : "";
        hero_Icon.Sprite = RunIcons.Find("Hero", tables.GetJob(JobDataExtern.JobType(run.Job))?.name) ?? hero_Icon.Sprite;
        back.Sprite = RunIcons.Find("NextLevel", chapter?.chapterName) ?? back.Sprite;
        passDesc.SetTextByKey("PassChapterAndCompletePlot", boss, (int)(run.Job.plotScore * 100));
    }

    protected override void OnStarted() => setInfo();
}
