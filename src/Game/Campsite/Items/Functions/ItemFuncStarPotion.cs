namespace Dusmere.Item;

using Dusmere.Game;

/// <summary>A potion that raises the star dust of runs: kind; days.</summary>
[ItemFuction("StarPotion", "int;int")]
internal sealed class ItemFuncStarPotion : IItemFunBase
{
    public void Trigger(string param)
    {
        var numbers = param.ToIntList(';');
        AccountDataManager.Instance.AddPotionData(numbers[0], numbers[1]);
    }
}
