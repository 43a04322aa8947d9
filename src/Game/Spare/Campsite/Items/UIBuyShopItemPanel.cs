namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>Shows an entry of the shop as a whole, not item by item.</summary>
[TemplatePath("StarShop/BuyShopItemPanel")]
public sealed class UIBuyShopItemPanel : CampShowcase
{
    public void ShowInfo(NewShopItem newShopItem) =>
        View.Show(RunIcons.Find(newShopItem.imgGroup, newShopItem.img), "", LocalizationManager.Instance.GetString(newShopItem.desc));
}
