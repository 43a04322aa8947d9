/*
 * Prepares the talent windows with the warrior's data: a tree that is partly learnt, a card
 * preview, and the reset notice, which needs no filling.
 */
namespace Dusmere.Game;

using System.Linq;
using Dusmere.Data;
using Dusmere.ProtoConfig;

internal sealed class UITalentPanelSample : WindowSample<UITalentPanel>
{
    public override SampleStage Stage => SampleStage.Camp;

    protected override void Fill(UITalentPanel window)
    {
        var job = window.curJob = AccountDataManager.Instance.GetJob(Job_Type.Warrior)!;
        // The limit falls by one with each path: up to index 2 on path 0, 1 on path 1, 0 on path
        // 2.
        foreach (var talent in TalentManager.Instance.AllTalentInfo(job).Where(static talent => talent.SortIndex <= 2 - talent.Path))
        {
            // Each talent is paid for just before it is unlocked, so the loop needs no starting
            // sum.
            job.HoldMeteorNum = talent.Config.MeteorCost;
            JobDataExtern.UnlockTalent(job, talent.TalentId);
        }

        job.HoldMeteorNum = 9;
    }
}

internal sealed class UITalentUnlockCardPreviewSample : WindowSample<UITalentUnlockCardPreview>
{
    protected override void Fill(UITalentUnlockCardPreview window)
    {
        var job = AccountDataManager.Instance.GetJob(Job_Type.Warrior)!;
        var talents = TalentManager.Instance.AllTalentInfo(job).ConvertAll(static talent => talent.Config);
        // Without a talent that shows cards, the first talent stands in with the distinct cards of
        // the start deck.
        var talent = talents.Find(static talent => talent.showCardId.IsHasContent());
        var startDeck = ConfigureManager.Instance.GetPlayerConfig(job.jobType)!.cardSlot.ToIntList('|').Distinct();
        window.Show(job, talent ?? talents[0], talent?.showCardId.ToIntList(';') ?? [.. startDeck]);
    }
}

internal sealed class UITipResetTalentSample : WindowSample<UITipResetTalent>;
