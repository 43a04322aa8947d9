/*
 * Turns an item's row into the texts that windows show, and passes the use of an owned item on to
 * the account.
 */
namespace Dusmere.Item;

using System.Linq;
using Dusmere.Game;

/// <summary>How an account item is shown, and its use.</summary>
public static partial class ItemExtern
{
    private const string RuneSet = "Runes";

    public static void Use(QellData.Item item) => AccountDataManager.Instance.UseItem(item);

    public static string NameCH(ProtoConfig.Item? item)
    {
        // The parameters "3;7" give the plain names of cards 3 and 7, run together with nothing
        // between them.
        if (item?.prefabType == "CardUnlock")
        {
            return string.Concat(item.prefabParams.ToIntList(';')
                .Select(ConfigureManager.Instance.GetNewCard)
                .Select(card => card.PlainName()));
        }

        // A rune's item goes by the name of the rune whose id stands in prefabParams, not by its
        // own itemName.
        return LocalizationManager.Instance.GetString(item?.prefabParamsPath == RuneSet ? RuneOf(item)?.name : item?.itemName);
    }

    public static string GetDesc(ProtoConfig.Item? item) => LocalizationManager.Instance.GetString(item?.itemDescription);

    private static ProtoConfig.Rune? RuneOf(ProtoConfig.Item item) => ConfigureManager.Instance.GetRune(item.prefabParams.ToInt());
}
