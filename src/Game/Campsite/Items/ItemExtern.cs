namespace Dusmere.Item;

using System.Linq;
using Dusmere.Game;

/// <summary>How an account item is shown, and its use.</summary>
public static class ItemExtern
{
    private const string RuneSet = "Runes";

    public static void Init(QellData.Item item, int p_ID, int p_Num)
    {
        item.Id = p_ID;
        item.Num = p_Num;
    }

    public static void Use(QellData.Item item) => AccountDataManager.Instance.UseItem(item);

    /// <summary>The sprite set and the sprite of the badge on the item's corner.</summary>
    public static (string Set, string Sprite) GetCornerSpriteName(ProtoConfig.Item config) => ("ShopItemImages", config.cornerMark ?? "");

    /// <summary>The sprite set and the sprite of the item; both empty for a rune that doesn't exist.</summary>
    public static (string Set, string Sprite) GetMiddleSpriteName(ProtoConfig.Item config)
    {
        if (config.prefabParamsPath != RuneSet)
        {
            return (config.prefabParamsPath ?? "", config.prefabParams ?? "");
        }

        return ConfigureManager.Instance.GetRune(config.prefabParams.ToInt()) is { } rune ? (RuneSet, rune.resources ?? "") : ("", "");
    }

    public static string NameCH(ProtoConfig.Item? item)
    {
        if (item?.prefabType == "CardUnlock")
        {
            return string.Concat(item.prefabParams.ToIntList(';')
                .Select(ConfigureManager.Instance.GetNewCard)
                .Select(card => card.NameCH()));
        }

        return LocalizationManager.Instance.GetString(item?.prefabParamsPath == RuneSet
            ? ConfigureManager.Instance.GetRune(item.prefabParams.ToInt())?.name
            : item?.itemName);
    }

    public static string GetDesc(ProtoConfig.Item? item) => LocalizationManager.Instance.GetString(item?.itemDescription);
}
