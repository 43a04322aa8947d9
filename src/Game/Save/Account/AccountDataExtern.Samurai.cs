/*
 * Opens the shop's buy panel for the Samurai's entry when the account's flag asks for it, then
 * clears the flag and saves.
 */
namespace Dusmere.Game;

using Dusmere.InAppPurchase;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

public static partial class AccountDataExtern
{
    /// <summary>Shows once, in the shop, that a level reward has unlocked the Samurai.</summary>
    public static void CheckNeedUnlockSamuraiAni(AccountData data)
    {
        if (data.NeedPopUnlockSamuraiAni == 0 || ConfigureManager.Instance.GetJob(Job_Type.Samurai) is not { } samurai)
        {
            return;
        }

        var shop = ShopItemManager.Instance;
        var entry = shop.Find(samurai.RmbItemID);
        Debug.LogFormat("获得物品物品{0}：{1}", samurai.RmbItemID, entry is null ? "不存在" : "存在");
        if (entry is not null)
        {
            shop.isNeedPopView = true;
            EventCenter.instance.Raise(new UIEventShowShopBuyPanel(entry, needCheckRestrunStarDustAni: false));
        }

        // Cleared also when the shop has no such entry, so the check isn't repeated; without a
        // Samurai job the method has left earlier and the flag stays.
        data.NeedPopUnlockSamuraiAni = 0;
        AccountDataManager.Instance.SaveAccountData();
    }
}
