/*
 * Gives the two compensation windows and the daily award fixed amounts to show.
 */
namespace Dusmere.Game;

internal sealed class UICompensateForLoadingSample : WindowSample<UICompensateForLoading>
{
    /// <summary>
    /// OnStarted builds the window's text from these two numbers, so they have to be set before it
    /// runs.
    /// </summary>
    protected override void Fill(UICompensateForLoading window) => (window.MeteorNum, window.DatkMeteorNum) = (30, 1);
}

internal sealed class UICompensateForDepreciateSample : WindowSample<UICompensateForDepreciate>
{
    protected override void Fill(UICompensateForDepreciate window) => (window.MeteorNum, window.DatkMeteorNum) = (200, 10);
}

internal sealed class UIDailyAwardSample : WindowSample<UIDailyAward>
{
    public override SampleStage Stage => SampleStage.Camp;

    /// <summary>
    /// Sets the coins directly, which passes over ShowDailyAward and its check that any are due.
    /// </summary>
    protected override void Fill(UIDailyAward window) => window.SetResurgenceCoin(3);
}
