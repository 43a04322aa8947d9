namespace Dusmere.ContentBuilder;

using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>Do the pictures exist whose set and name stand in two columns?</summary>
internal sealed class PicturePairs : ICheck
{
    private static readonly (string Table, string Set, string Name)[] Pairs =
    [
        (nameof(Item), nameof(Item.prefabParamsPath), nameof(Item.prefabParams)),
        (nameof(NewShopItem), nameof(NewShopItem.imgGroup), nameof(NewShopItem.img)),
        (nameof(DailyTask), nameof(DailyTask.rewadIconFolder), nameof(DailyTask.rewardIconNames)),
    ];

    public void Run(ContentTables tables, BuildContext context)
    {
        var names = new Names(tables, context);
        foreach (var (table, set, name) in Pairs)
        {
            foreach (var row in tables[table])
            {
                string Cell(string column) => (string?)RowType.All[table].Column(column)!.GetValue(row.Row) ?? "";

                // An item can also show a card or a rune: then the name is its number.
                if (Cell(name) is var picture && picture != "" && !picture.All(sign => char.IsAsciiDigit(sign) || sign == ';'))
                {
                    names.ExpectPicture(row.PlaceOf(name), Cell(set), picture);
                }
            }
        }
    }
}
