/*
 * Adds an InheritRunes entry for each id in a ";" list, calls UnLockRune for it too, and saves
 * once at the end.
 */
namespace Dusmere.Item;

using System;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>Opens runes for inheritance, by their ids.</summary>
[ItemFuction("UnlockRune", "Rune;...")]
internal sealed class ItemFuncAddRune : IItemFunBase
{
    public void Trigger(string param)
    {
        // One empty-cell mark in the parameter stops everything, the save included.
        if (param.Contains(StringExtend.EmptyCell, StringComparison.Ordinal))
        {
            return;
        }

        var account = AccountDataManager.Instance;
        foreach (int id in param.ToIntList(';'))
        {
            account.AccountData.InheritRunes.Add(new InheriteData { id = id, unLock = 1, New = 1 });
            account.UnLockRune(id);
        }

        account.SaveAccountData();
    }
}
