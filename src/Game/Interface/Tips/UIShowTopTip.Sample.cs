/*
 * Both samples look the text up first, because SetString shows its argument as it is, unlike
 * SetInfoKey.
 */
namespace Dusmere.Game;

internal sealed class UIShowTopTipSample : WindowSample<UIShowTopTip>
{
    protected override void Fill(UIShowTopTip window) => window.SetString(Text("UIHeroAsleep"));
}

internal sealed class UIShowTopTipOutsideSample : WindowSample<UIShowTopTipOutside>
{
    protected override void Fill(UIShowTopTipOutside window) => window.SetString(Text("UIHeroAsleep"));
}
