/*
 * Samples of the opening film and both endings, each with CanJump set so that a tap or the back
 * key works before the last page.
 */
namespace Dusmere.Game;

using Dusmere.ProtoConfig;

internal sealed class UIStartGameMovieSample : WindowSample<UIStartGameMovie>
{
    protected override void Fill(UIStartGameMovie window) => window.CanJump = true;
}

internal sealed class UIEndGameMovieSample : WindowSample<UIEndGameMovie>
{
    /// <summary>
    /// Has to come before the window opens, whose OnStarted takes the hero's picture from
    /// CurrentJob.
    /// </summary>
    protected override void Prepare() => AccountDataManager.Instance.CurrentJob = AccountDataManager.Instance.GetJob(Job_Type.Samurai);

    protected override void Fill(UIEndGameMovie window) => window.CanJump = true;
}

internal sealed class UIBadEndGameMovieSample : WindowSample<UIBadEndGameMovie>
{
    protected override void Fill(UIBadEndGameMovie window) => window.CanJump = true;
}
