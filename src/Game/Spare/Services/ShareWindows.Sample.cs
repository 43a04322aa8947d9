namespace Dusmere.Game;

internal sealed class UIShareSample : WindowSample<UIShare>
{
    protected override void Fill(UIShare window) => window.setInfo(201);
}

internal sealed class UIShare_PassChapterSample : WindowSample<UIShare_PassChapter>
{
    public override SampleStage Stage => SampleStage.Run;

    protected override void Prepare() => PlayerData.Instance.Job.plotScore = 0.999f;
}
