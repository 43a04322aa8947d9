namespace Dusmere.Game;

/// <summary>The first chapter is passed, with its box still shut, and a new run through it is under way.</summary>
internal sealed class UISelectChaptersSample : WindowSample<UISelectChapters>
{
    public override SampleStage Stage => SampleStage.Run;

    // Both ways out lead to another scene.
    public override string? WayOut => null;

    public override bool StaysAtBackKey => true;

    protected override void Prepare()
    {
        var job = PlayerData.Instance.Job;
        (job._chapters[0].isPass, job._chapters[0].isPlayPassAnimation, job.jobStars) = (1, 1, 2);
        (job._chapters[1].isUnLocked, job._chapters[1].isPlayPassAnimation) = (1, 1);
    }
}
