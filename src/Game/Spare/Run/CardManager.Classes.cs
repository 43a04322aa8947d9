namespace Dusmere.Game;

using System.Collections.Generic;

// Cards drawn from classes that are sure to have one.
public sealed partial class CardManager
{
    public int GetRandomCardByDropClass(int lv, List<int> dropClass, List<int>? ridList) =>
        GetRandomCardByDropClass(lv, dropClass, true, ridList);

    /// <summary>The log tells when there is no such card.</summary>
    public int GetRandomCardByDropClass(int lv, List<int> dropClass, bool fromAdvancedCard, List<int>? ridList)
    {
        int drawn = TryRandomCardByDropClass(lv, dropClass, fromAdvancedCard, ridList);
        if (drawn == 0)
        {
            Debug.LogError($"无法随机到等级为{lv},派系为{Listed(dropClass)}的卡");
        }

        return drawn;
    }
}
