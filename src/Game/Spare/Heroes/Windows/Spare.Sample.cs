/*
 * Sets the stage for samples of the hero windows: Prepare changes the shared account or run data
 * that a window reads, and Fill hands the window or piece its content. The changes go into the
 * live singletons, so a sample's numbers come out of the same code as in play.
 */
namespace Dusmere.Game;

using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

internal sealed class UIUpgradeJobstarSample : WindowSample<UIUpgradeJobstar>
{
    /// <summary>
    /// With one star and 260 dust the window works out the price and the colour of the button's
    /// text from these two numbers.
    /// </summary>
    protected override void Prepare() =>
        (AccountDataManager.Instance.AccountData.startDust, AccountDataManager.Instance.GetJob(Job_Type.Warrior)!.jobStars) =
            (260, 1);
}

internal sealed class UISurvivalSkillSample : WindowSample<UISurvivalSkill>
{
    protected override void Prepare() => AccountDataManager.Instance.AccountData.boxGetItemHistory.Add(403);

    protected override void Fill(UISurvivalSkill window) => window.SetInfo(Job_Type.Warrior);
}

internal class UISkillTreeSample : WindowSample<UISkillTree>
{
    public override SampleStage Stage => SampleStage.Run;

    protected override void Prepare() => SampleHero.Season();
}

/// <summary>Meditation, ready to be used.</summary>
internal sealed class UIWorldSkillDescSample : UISkillTreeSample
{
    public override string? WayOut => null;

    /// <summary>
    /// Passing false for comBat brings up the use button. The panel belongs to the first entry but
    /// is placed at the second, so two entries are needed.
    /// </summary>
    protected override void Fill(UISkillTree window) =>
        window.SkillItem[0]._skillDesc.Show((int)MapSkill.Meditate, comBat: false, window.SkillItem[1].Object.Position);
}

/// <summary>The warrior's talents, of which the first of each ring is learnt.</summary>
internal sealed class WheelAssitSample : PieceSample
{
    protected override void Fill(SceneObject piece)
    {
        var job = PlayerData.Instance.Job;
        var rings = piece.Get<WheelAssit>()!.Rings;
        // Rings run from the outermost inwards, so reversing them pairs the first talents with the
        // innermost ring. Zip stops at the shorter side, and surplus nodes stay as they are.
        foreach (var (node, talent) in rings.AsEnumerable().Reverse().SelectMany(static ring => ring.itemList)
            .Zip(TalentManager.Instance.AllTalentInfo(job)))
        {
            // The Contains check keeps a talent from being learnt twice, and the id is added
            // before the job is handed to node.Show.
            if (rings.Exists(ring => ring.itemList[0] == node) && !job.TalentId.Contains(talent.TalentId))
            {
                job.TalentId.Add(talent.TalentId);
            }

            node.Init(talent.Config, threadLength: 0);
            node.Show(job, isChosen: false);
        }
    }
}

internal sealed class UIHeroInfoTalentPanelNewSample : PieceSample;
