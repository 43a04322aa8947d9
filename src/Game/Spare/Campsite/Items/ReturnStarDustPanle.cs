namespace Dusmere.Game;

/// <summary>Says that star dust has been paid back.</summary>
[TemplatePath("StarShop/ReturnStarDustPanle")]
public sealed class ReturnStarDustPanle : CampShowcase
{
    protected override void OnStarted() =>
        View.Show(RunIcons.Find("ShopItemImages", "item_glitter_30"), "", LocalizationManager.Instance.GetString("UIStarDustReturned"));
}
