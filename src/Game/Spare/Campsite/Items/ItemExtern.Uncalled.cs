/*
 * Sets an item's id and number in place, overwriting both.
 */
namespace Dusmere.Item;

public static partial class ItemExtern
{
    public static void Init(QellData.Item item, int p_ID, int p_Num)
    {
        item.Id = p_ID;
        item.Num = p_Num;
    }
}
