/*
 * Brings the current job, or the job of the run, into a state worth showing before a window opens
 * on it. The windows read that state in their OnStarted, so everything set in Prepare and Fill has
 * to be in place by then.
 */
namespace Dusmere.Game;

using System.Linq;

internal sealed class UIShowInheritSample : WindowSample<UIShowInherit>
{
    public override SampleStage Stage => SampleStage.Camp;

    protected override void Prepare()
    {
        var job = AccountDataManager.Instance.CurrentJob!;
        var runes = Inheritance.GeneratorDataRune(job.jobType);
        // See is called here for the third rune and those after it, which leaves the first two for
        // the window's own first call.
        runes.Skip(2).ToList().ForEach(static entry => Inheritance.See(entry));
        // Needs at least one unlocked rune, as the result of FindLast is used without a check.
        job.InheritRune = runes.FindLast(static entry => entry.unLock == 1)!.id;
    }

    /// <summary>
    /// The window shows its card page by default, so the rune page has to be asked for.
    /// </summary>
    protected override void Fill(UIShowInherit window) => window.IsShowCard = false;
}

internal sealed class InheritedCardSample : WindowSample<UIShowInherit>
{
    public override SampleStage Stage => SampleStage.Camp;

    protected override void Prepare() => AccountDataManager.Instance.CurrentJob!.InheritCard = SampleCards.Wordy.id;
}

/// <summary>Two chapters of the three have been passed.</summary>
internal sealed class UIInhertCardPanelSample : WindowSample<UIInhertCardPanel>
{
    public override SampleStage Stage => SampleStage.Run;

    public override string? WayOut => null;

    protected override void Prepare()
    {
        var job = PlayerData.Instance.Job;
        job.firstChapter = 2;
        job.cardRewardRandomResult.Clear();
        // The place in the list is the slot: cards for the first two chapters, -1 for the third.
        // The list is cleared first because AddRange only appends.
        job.cardRewardRandomResult.AddRange([SampleCards.Wordy.id, SampleCards.Ids(12)[^1], -1]);
    }
}
