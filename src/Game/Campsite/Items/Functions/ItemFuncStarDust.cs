namespace Dusmere.Item;

using System.Collections.Generic;
using Dusmere.Game;

/// <summary>Star dust: count; 1 to show the window of what was gained.</summary>
[ItemFuction("StarDust", "int;flag")]
internal sealed class ItemFuncStarDust() : ItemFunWithNumbers("StarDust", 2)
{
    protected override void Trigger(List<int> numbers)
    {
        AccountDataExtern.AddStarDust(Data, numbers[0], needFresh: true);
        Account.SaveAccountData();
        if (numbers[1] == 1)
        {
            EventCenter.instance.Raise(new UIEventShowStarDust(numbers[0]));
        }
    }
}
