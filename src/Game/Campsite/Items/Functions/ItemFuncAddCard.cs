/*
 * Adds an InheritCards entry for each id in a ";" list and saves the account once, after the last.
 */
namespace Dusmere.Item;

using System;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>Opens cards for inheritance, by their ids.</summary>
[ItemFuction("UnlockCard", "NewCard;...")]
internal sealed class ItemFuncAddCard : IItemFunBase
{
    public void Trigger(string param)
    {
        // The empty-cell mark anywhere in the parameter means nothing is added or saved.
        if (param.Contains(StringExtend.EmptyCell, StringComparison.Ordinal))
        {
            return;
        }

        var account = AccountDataManager.Instance;
        foreach (int id in param.ToIntList(';'))
        {
            account.AccountData.InheritCards.Add(new InheriteData { id = id, unLock = 1, New = 1 });
        }

        account.SaveAccountData();
    }
}
