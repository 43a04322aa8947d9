/*
 * Fills a sample dialog with three texts and no callbacks for its buttons.
 */
namespace Dusmere.Game;

internal sealed class UITwoButtonDialogSample : WindowSample<UITwoButtonDialog>
{
    protected override void Fill(UITwoButtonDialog window) =>
        window.showMessage(Text("UIHeroAsleep"), Text("OK"), Text("No"), null, null);
}
