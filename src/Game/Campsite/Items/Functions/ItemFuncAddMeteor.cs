/*
 * Adds its one number to the common meteors in the account data, then saves the account.
 */
namespace Dusmere.Item;

using System.Collections.Generic;
using Dusmere.Game;

[ItemFuction("AddMeteor", "int")]
internal sealed class ItemFuncAddMeteor() : ItemFunWithNumbers("AddMeteor", 1)
{
    protected override void Trigger(List<int> numbers)
    {
        AccountDataExtern.AddCommonMeteor(Data, numbers[0]);
        Account.SaveAccountData();
    }
}
