/*
 * Gives the shop and star dust windows example content from the game's own tables, or a plain
 * number where that is enough.
 */
namespace Dusmere.Game;

using Dusmere.InAppPurchase;
using Dusmere.ProtoConfig;

internal sealed class UIBuyShopItemPanelSample : WindowSample<UIBuyShopItemPanel>
{
    /// <summary>
    /// Takes the first offer, so the shop must have at least one.
    /// </summary>
    protected override void Fill(UIBuyShopItemPanel window) => window.ShowInfo(ShopItemManager.Instance.GetOffers()[0].Config);
}

internal sealed class UIAddBuildSample : WindowSample<UIAddBuild>
{
    /// <summary>
    /// MapBonuses counts an item in this history as owned, so 402, if the settings list it, is
    /// shown without shadow.
    /// </summary>
    protected override void Prepare() => AccountDataManager.Instance.AccountData.itemHistory.Add(402);
}

internal sealed class ReturnStarDustPanleSample : WindowSample<ReturnStarDustPanle>;

internal sealed class UIReturnStarDustPanelSample : WindowSample<UIReturnStarDustPanel>
{
    /// <summary>
    /// A list of one id makes a chain of one window.
    /// </summary>
    protected override void Fill(UIReturnStarDustPanel window) =>
        window.SetInfo([StarBoxLogicManager.Instance.GetContents((int)Job_Type.Warrior)[^1].id]);
}

internal sealed class GetStarDustPanleSample : WindowSample<GetStarDustPanle>
{
    protected override void Fill(GetStarDustPanle window) => window.setGetStarDust(1500);
}
