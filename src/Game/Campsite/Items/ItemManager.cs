/*
 * Carries out the use of an item in a fixed order: the use is reported as a statistic, the row's
 * id is noted in the account where its function calls for that, then the function filed under the
 * row's name runs with the row's parameters.
 */
namespace Dusmere.Item;

using System.Collections.Generic;
using Dusmere.Game;

/// <summary>Runs the function that an account item's row names.</summary>
public sealed class ItemManager : Singleton<ItemManager>
{
    private readonly Dictionary<string, IItemFunBase> itemFuncs = [];

    public ItemManager() => RuleTable.Fill(itemFuncs);

    /// <summary>Uses one item record. Saves nothing itself.</summary>
    public void DoItemFunc(QellData.Item item)
    {
        EventCenter.instance.Raise(new StatEventUseItem(item));
        if (ConfigureManager.Instance.GetItem(item.Id) is not { } row || row.function == StringExtend.EmptyCell)
        {
            return;
        }

        var account = AccountDataManager.Instance.AccountData;
        string function = row.function ?? "";
        // A null function is read as "" and noted in itemHistory; functions outside these cases
        // get no record here.
        var record = function switch
        {
            "UnlockCard" or "UnlockRune" or "UnlockCardAndElementAffix" => account.LootByItemId,
            "" => account.itemHistory,
            _ => null,
        };
        // Without a record the comparison is null == false, which doesn't hold, so nothing is
        // added.
        if (record?.Contains(row.id) == false)
        {
            record.Add(row.id);
        }

        if (itemFuncs.TryGetValue(function, out var itemFunc))
        {
            itemFunc.Trigger(row.functionParams ?? "");
        }
    }
}
