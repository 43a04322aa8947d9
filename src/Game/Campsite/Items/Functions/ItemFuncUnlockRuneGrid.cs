/*
 * Adds the row's one number, a job, to the account's UnlockRuneGrid and saves the account in the
 * same call.
 */
namespace Dusmere.Item;

using System.Collections.Generic;

/// <summary>The inheritance slot for runes: job.</summary>
[ItemFuction("UnlockRuneGrid", "int")]
internal sealed class ItemFuncUnlockRuneGrid() : ItemFunWithNumbers("UnlockRuneGrid", 1)
{
    protected override void Trigger(List<int> numbers)
    {
        Data.UnlockRuneGrid.Add(numbers[0]);
        Account.SaveAccountData();
    }
}
