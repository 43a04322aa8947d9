/*
 * Adds its one number of dark meteors to the account data, then saves the account.
 */
namespace Dusmere.Item;

using System.Collections.Generic;
using Dusmere.Game;

[ItemFuction("AddDarkMeteor", "int")]
internal sealed class ItemFuncAddDarkMeteor() : ItemFunWithNumbers("AddDarkMeteor", 1)
{
    protected override void Trigger(List<int> numbers)
    {
        AccountDataExtern.AddDarkMeteor(Data, numbers[0]);
        Account.SaveAccountData();
    }
}
