namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

/// <summary>The tabs of the older, paged books. They hold upgrades and equipment too, and keep to the tables' own order.</summary>
public static class PagedBook
{
    private static AccountDataManager Account => AccountDataManager.Instance;

    public static List<BookTab> TabsOf(BookType book)
    {
        var tables = ConfigureManager.Instance;
        var settings = tables.defaultConfig;
        return book switch
        {
            BookType.DeckBook =>
                Tabs(book, settings.CardBookTabNum, tables.GetAllCard()!.Values.Select(static row =>
                    (row.id, row.cardBookType, row.cardBookOrder))),
            BookType.RuneBook => [.. BookTab.AllOf(BookType.RuneBook), AsOneTab("EquipNum_ScoreName", BookType.EquipBook)],
            BookType.StarItemBook =>
                Tabs(book, settings.StarBoxBookTabNum, tables.GetItems().Values.Select(static row =>
                    (row.id, row.starBoxItemBook, row.starBoxItemBookOrder))),
            _ => BookTab.AllOf(book),
        };
    }

    /// <summary>Met since the book was last closed.</summary>
    public static bool IsNew(BookType book, int id) => Met(book).GetValueOrDefault(id) is { isNew: 1 };

    public static void SetAllWatched(BookType book)
    {
        Action watch = book switch
        {
            BookType.DeckBook => Account.SetAllCardWatched,
            BookType.MonsterBook => Account.SetAllMonsterWatched,
            BookType.StarItemBook => Account.SetAllStarItemWatched,
            _ => Account.SetAllRuneWatched,
        };
        watch();
    }

    private static Dictionary<int, IllustrateData> Met(BookType book) => book switch
    {
        BookType.DeckBook => Account.unlockCardDictionary,
        BookType.MonsterBook => Account.unlockMonsterDictionary,
        BookType.StarItemBook => Account.unlockItemDictionary,
        _ => Account.unlockRuneDictionary,
    };

    private static BookTab AsOneTab(string titleKey, BookType book) =>
        new(titleKey, [.. BookTab.AllOf(book).SelectMany(static tab => tab.Entries).OrderByDescending(static entry => entry.IsUnlock)]);

    private static List<BookTab> Tabs(BookType book, string? titles, IEnumerable<(int Id, int Type, int Order)> rows)
    {
        var entries = rows
            .OrderBy(static row => row.Order)
            .ToLookup(static row => row.Type, row => new BookEntry(row.Id, Met(book).ContainsKey(row.Id)));
        return BookTab.Named(titles, type => entries[type].OrderByDescending(static entry => entry.IsUnlock));
    }
}
