/*
 * Prepares samples of the hero's book, which differ in the page it opens at or in the hero's
 * state.
 */
namespace Dusmere.Game;

internal class UIHeroInfoPopWindowSample : WindowSample<UIHeroInfoPopWindow>
{
    public override SampleStage Stage => SampleStage.Run;

    protected override void Prepare() => SampleHero.Season();
}

internal sealed class UIHeroInfoPopWindowDeckSample : UIHeroInfoPopWindowSample
{
    protected override void Fill(UIHeroInfoPopWindow window) => window.ShowIndex = UIHeroInfoPopWindow.DeckPage;
}

internal sealed class UIHeroInfoPopWindowRunesSample : UIHeroInfoPopWindowSample
{
    protected override void Fill(UIHeroInfoPopWindow window) => window.ShowIndex = UIHeroInfoPopWindow.RunePage;
}

internal sealed class UIHeroInfoPopWindowTalentsSample : UIHeroInfoPopWindowSample
{
    /// <summary>
    /// The last page has no constant, so its index comes from the bookmarks: four give 3.
    /// </summary>
    protected override void Fill(UIHeroInfoPopWindow window) => window.ShowIndex = window.Toggles.Count - 1;
}

internal sealed class UIHeroInfoPopWindowBleedingSample : UIHeroInfoPopWindowSample
{
    protected override void Prepare()
    {
        // Both values must be positive, or the panel hides its bleeding note; the interval, 3,
        // appears in its text.
        base.Prepare();
        (PlayerData.Instance.Hero.bleedSteps, PlayerData.Instance.Hero.bleedInterval) = (300, 3);
    }
}
