namespace Dusmere.Item;

using System.Collections.Generic;

/// <summary>A potion that raises the star dust of runs: kind; days.</summary>
[ItemFuction("StarPotion")]
internal sealed class ItemFuncStarPotion() : ItemFunWithNumbers("StarPotion", 2)
{
    protected override void Trigger(List<int> numbers)
    {
        Account.AddPotionData(numbers[0], numbers[1]);
        Account.SaveAccountData();
    }
}
