/*
 * Calls Register, since UIWait takes the back key only there.
 */
namespace Dusmere.Game;

internal sealed class UIWaitSample : WindowSample<UIWait>
{
    protected override void Fill(UIWait window) => window.Register();
}
