namespace Dusmere.Game;

/// <summary>An apology for a gift of the day that failed to come. Its opener would have made the amends.</summary>
[TemplatePath("PopWindow/UICompensateForDayReward")]
public sealed class UICompensateForDayReward : CampShowcase
{
    protected override void OnStarted() =>
        View.Show(
            RunIcons.Find("ShopItemImages", "shop_daily_sparks"),
            "",
            LocalizationManager.Instance.GetString("UICompensateForDayReward"));
}
