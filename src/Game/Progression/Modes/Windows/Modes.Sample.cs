/*
 * Prepares the gate in the camp with the offered heroes unlocked, and the rule window in flip mode
 * instead of its default.
 */
namespace Dusmere.Game;

using Dusmere.Data;

internal sealed class UIEnterChallengeModePanelSample : WindowSample<UIEnterChallengeModePanel>
{
    public override SampleStage Stage => SampleStage.Camp;

    protected override void Prepare()
    {
        foreach (var offered in OfferedJobs.All)
        {
            // GameModes.Heroes leaves out locked jobs, so without this their heads would be
            // missing from the doors.
            JobDataExtern.SetUnlock(AccountDataManager.Instance.GetJob(offered.Job)!, true);
        }
    }
}

internal sealed class UIChallengeModeRuleSample : WindowSample<UIChallengeModeRule>
{
    protected override void Fill(UIChallengeModeRule window) => window.Mode = GameMode.FlipMode;
}
