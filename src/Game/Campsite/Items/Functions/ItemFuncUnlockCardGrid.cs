/*
 * Adds the row's one number, a job, to the account's UnlockCardGrid and saves the account in the
 * same call.
 */
namespace Dusmere.Item;

using System.Collections.Generic;

/// <summary>The inheritance slot for cards: job.</summary>
[ItemFuction("UnlockCardGrid", "int")]
internal sealed class ItemFuncUnlockCardGrid() : ItemFunWithNumbers("UnlockCardGrid", 1)
{
    protected override void Trigger(List<int> numbers)
    {
        Data.UnlockCardGrid.Add(numbers[0]);
        Account.SaveAccountData();
    }
}
