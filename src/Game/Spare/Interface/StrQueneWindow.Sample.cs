/*
 * Fills a sample window with one text and a callback answering true.
 */
namespace Dusmere.Game;

internal sealed class StrQueneWindowSample : WindowSample<StrQueneWindow>
{
    protected override void Fill(StrQueneWindow window) => window.data = new TipWndData([Text("UIHeroAsleep")], static _ => true);
}
