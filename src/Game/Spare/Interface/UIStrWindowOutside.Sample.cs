/*
 * Fills a sample window through SetInfo, which also starts its fade.
 */
namespace Dusmere.Game;

internal sealed class UIStrWindowOutsideSample : WindowSample<UIStrWindowOutside>
{
    protected override void Fill(UIStrWindowOutside window) => window.SetInfo(Text("UIHeroAsleep"));
}
