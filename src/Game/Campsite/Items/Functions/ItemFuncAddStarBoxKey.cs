namespace Dusmere.Item;

using System.Collections.Generic;

/// <summary>Star-box keys. The first number once named the kind of key.</summary>
[ItemFuction("AddKey", "int;int")]
internal sealed class ItemFuncAddStarBoxKey() : ItemFunWithNumbers("AddKey", 2)
{
    protected override void Trigger(List<int> numbers)
    {
        Account.AddKey(numbers[1]);
        Account.SaveAccountData();
    }
}
