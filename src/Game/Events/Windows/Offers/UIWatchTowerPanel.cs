/*
 * Words the watchtower's offer; the prompt's AddExp stands in both texts, and no price is shown.
 */
namespace Dusmere.Game;

[TemplatePath("PopWindow/WatchTowerPanel")]
public sealed class UIWatchTowerPanel : HouseOfferWindow<WatchTowerPrompt>
{
    protected override string Description => Text("WatchTower_desc", Prompt.AddExp);

    protected override string YesText => Text("WatchTower_confirm2", Prompt.AddExp);
}
