/*
 * Shows the deck window in a run prepared by SampleHero.Season, since the window reads its cards
 * from the run's hero.
 */
namespace Dusmere.Game;

internal sealed class UICardDeckViewSample : WindowSample<UICardDeckView>
{
    public override SampleStage Stage => SampleStage.Run;

    protected override void Prepare() => SampleHero.Season();
}
