/*
 * Supplies ids, title and mode in the order in which CardQueneWindow.OnStarted reads them.
 */
namespace Dusmere.Game;

internal sealed class CardQueneWindowSample : WindowSample<CardQueneWindow>
{
    protected override void Fill(CardQueneWindow window) =>
        window.data = new TipWndData(
            [SampleCards.Ids(7), TextForm.Fill(Text("GetCardNum"), 7), CardQueneWindow.Mode.GET], static _ => true);
}
