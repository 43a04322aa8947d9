/*
 * Prepares sample windows for the difficulty screens. The two choice windows share a Prepare that
 * sets the current job's highest choosable level, while the unlock panel is only given a level to
 * announce.
 */
namespace Dusmere.Game;

/// <summary>The warrior has reached all levels but the last.</summary>
internal abstract class OlderDifficultySample<T> : WindowSample<T> where T : Window
{
    public override SampleStage Stage => SampleStage.Camp;

    /// <summary>
    /// Levels count from 0, so 2 opens levels 0, 1 and 2.
    /// </summary>
    protected override void Prepare() => AccountDataManager.Instance.CurrentJob!.curCouldChoseMaxDifficultyLv = 2;
}

internal sealed class UIDifficultyNewSample : OlderDifficultySample<UIDifficultyNew>;

internal sealed class UISelectDifficultySample : OlderDifficultySample<UISelectDifficulty>;

internal sealed class UIUnlockDifficulryPanelSample : WindowSample<UIUnlockDifficulryPanel>
{
    public override SampleStage Stage => SampleStage.Run;

    protected override void Fill(UIUnlockDifficulryPanel window) => window.UnlockDifficulty = 2;
}
