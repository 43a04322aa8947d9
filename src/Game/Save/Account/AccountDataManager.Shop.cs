namespace Dusmere.Game;

using Dusmere.ProtoConfig;

public sealed partial class AccountDataManager
{
    /// <summary>Entries that give items only once close when everything they give is owned.</summary>
    public bool IsCanBuy(NewShopItem shopItem) => shopItem.isGet switch
    {
        1 => !ItemLogicManager.Instance.IsAllItemOwned(shopItem),
        2 => !StarBoxLogicManager.Instance.IsAllBoxOwned(),
        _ => true,
    };
}
