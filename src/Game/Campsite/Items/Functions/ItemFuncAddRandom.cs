/*
 * Passes floor and count on to the account data and saves it: "2;1" asks for one more on floor 2.
 */
namespace Dusmere.Item;

using System.Collections.Generic;
using Dusmere.Game;

/// <summary>More random items on a floor: floor; count.</summary>
[ItemFuction("AddRandom", "int;int")]
internal sealed class ItemFuncAddRandom() : ItemFunWithNumbers("AddRandom", 2)
{
    protected override void Trigger(List<int> numbers)
    {
        AccountDataExtern.AddMapDataRandomNum(Data, numbers[0], numbers[1]);
        Account.SaveAccountData();
    }
}
