/*
 * Counts the parts of paired columns in DropClass, NewShopItem and Intention rows, and reports an
 * error at the second column's cell when its count differs from what the first one calls for.
 */
namespace Dusmere.ContentBuilder;

using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Are lists that belong together of the same length?</summary>
internal sealed class EqualLists : ICheck
{
    public void Run(ContentTables tables, BuildContext context)
    {
        foreach (var (row, source) in tables.Rows<DropClass>())
        {
            Compare(source, nameof(row.MonsterCardWeight), '|', Count(row.MonsterLootFunc, '|'), "class of MonsterLootFunc");
        }

        foreach (var (row, source) in tables.Rows<NewShopItem>())
        {
            Compare(source, nameof(row.includeIconText), '|', Count(row.includeIcon, '|'), "icon of includeIcon");
            Compare(source, nameof(row.includeIconNumText), '|', Count(row.includeIcon, '|'), "icon of includeIcon");
        }

        foreach (var (row, source) in tables.Rows<Intention>().Where(entry => entry.Row.isFunctionByBuffLayer is not (null or "" or "0")))
        {
            // The first entry of functions is the function's own name, so three entries call for
            // two parts here.
            Compare(source, nameof(row.isFunctionByBuffLayer), ';', row.functions.Count - 1, "parameter of the function");
        }

        void Compare(TableRow row, string column, char separator, int wanted, string each)
        {
            if (Count(row[column], separator) is var found && found != wanted)
            {
                context.Report.Error(row.PlaceOf(column), $"{column}: has {found} parts and needs {wanted}, one for each {each}");
            }
        }
    }

    /// <summary>
    /// A cell without content counts as 0 parts and is not cut, so two empty lists agree.
    /// </summary>
    private static int Count(string? cell, char separator) => cell.IsHasContent() ? cell.ToParaList(separator).Count : 0;
}
