/*
 * Pairs book entries with their table rows, filters them and groups them into a dictionary from
 * page number to sorted entries. Entries yields what the account holds, Missing yields the table
 * rows whose ids the unlock dictionaries lack, and each public method sends one or both through
 * Pages. Where rows can share a place, OnePerOrder thins them first. The dictionaries have to
 * match the account's lists, or an id could show up on both sides or on neither. Nothing is saved
 * here.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>
/// What the book screens show: entries by page, sorted. The GetUnlock lists hold the stored entries, the Getlock lists
/// the rest of the book as entries that are not stored.
/// </summary>
public sealed partial class AccountDataManager
{
    /// <summary>
    /// Rows with this page appear in no list. OnePerOrder tests it as well as Pages, so that a
    /// hidden row does not use up a place.
    /// </summary>
    private const int NotInBook = -1;

    /// <summary>
    /// Soul cards are left to GetlockCards even when they are stored. The type weighs ten times the
    /// level: type 2, level 3 sorts at 23, so levels must stay below 10 or the types would mix.
    /// </summary>
    public Dictionary<int, List<IllustrateData>> GetUnlockCards() => Pages(
        Entries(AccountData.unlockCards, Cards).Where(card => card.Row.isSoulCard != 1),
        card => card.cardBookType,
        (card, _) => (10 * card.cardType) + card.CardLevel);

    /// <summary>
    /// Stored soul cards come back as the account's own entries, beside new entries for the cards
    /// not stored. The key puts plain cards before soul cards and stored before missing: at type 2,
    /// level 3, a missing plain card gets 73, a stored soul card 123 and a missing soul card 173.
    /// </summary>
    public Dictionary<int, List<IllustrateData>> GetlockCards() => Pages(
        Entries(AccountData.unlockCards, Cards).Where(card => card.Row.isSoulCard != 0)
            .Concat(Missing(Cards, unlockCardDictionary)),
        card => card.cardBookType,
        (card, id) => (100 * card.isSoulCard) + (unlockCardDictionary.ContainsKey(id) ? 0 : 50) + (10 * card.cardType) + card.CardLevel);

    public Dictionary<int, List<IllustrateData>> GetUnlockMonster() => Pages(
        OnePerOrder(Entries(AccountData.unlockMonsters, Tables.GetAllMonster()), MonsterPage, MonsterOrder, []),
        MonsterPage,
        (monster, _) => monster.monsterBookOrder);

    public Dictionary<int, List<IllustrateData>> GetlockMonster()
    {
        // Order numbers of the stored monsters. They seed the taken set, so a missing monster that
        // shares a place with a stored one is not listed.
        var shown = Entries(AccountData.unlockMonsters, Tables.GetAllMonster()).Select(monster => monster.Row.monsterBookOrder);
        return Pages(
            OnePerOrder(Missing(Tables.GetAllMonster(), unlockMonsterDictionary), MonsterPage, MonsterOrder, [.. shown]),
            MonsterPage,
            (monster, _) => monster.monsterBookOrder);
    }

    public Dictionary<int, List<IllustrateData>> GetUnlockRune(bool isEquip) => RunePages(Entries(AccountData.unlockRunes, Runes), isEquip);

    public Dictionary<int, List<IllustrateData>> GetlockRune(bool isEquip) => RunePages(Missing(Runes, unlockRuneDictionary), isEquip);

    public Dictionary<int, List<IllustrateData>> GetUnlockStarItem() => StarItemPages(Entries(AccountData.unlockItems, Tables.GetItems()));

    public Dictionary<int, List<IllustrateData>> GetlockStarItem() => StarItemPages(Missing(Tables.GetItems(), unlockItemDictionary));

    private static OrderedDictionary<int, NewCard> Cards => Tables.GetAllCard() ?? [];

    private static OrderedDictionary<int, Rune> Runes => Tables.GetRuneConfig() ?? [];

    private static int MonsterPage(MonsterConfig monster) => monster.monsterBookType;

    private static int MonsterOrder(MonsterConfig monster) => monster.monsterBookOrder;

    private static Dictionary<int, List<IllustrateData>> RunePages(IEnumerable<(IllustrateData Entry, Rune Row)> runes, bool isEquip) =>
        Pages(
            runes.Where(rune => rune.Row.isEquip != 0 == isEquip),
            rune => rune.runeBookType,
            (rune, _) => rune.runeBookOrder);

    private static Dictionary<int, List<IllustrateData>> StarItemPages(IEnumerable<(IllustrateData Entry, ProtoConfig.Item Row)> items) =>
        Pages(
            OnePerOrder(items, item => item.starBoxItemBook, item => item.starBoxItemBookOrder, []),
            item => item.starBoxItemBook,
            (item, _) => item.starBoxItemBookOrder);

    /// <summary>
    /// An id that the table no longer knows is skipped without a message. The entries are the
    /// account's own objects, so a change made to one by the caller changes the account.
    /// </summary>
    private static IEnumerable<(IllustrateData Entry, TRow Row)> Entries<TRow>(
        List<IllustrateData> book, OrderedDictionary<int, TRow> table)
    {
        foreach (var entry in book)
        {
            if (table.TryGetValue(entry.id, out var row))
            {
                yield return (entry, row);
            }
        }
    }

    private static IEnumerable<(IllustrateData Entry, TRow Row)> Missing<TRow>(
        OrderedDictionary<int, TRow> table,
        Dictionary<int, IllustrateData> book) =>
        table.Where(row => !book.ContainsKey(row.Key)).Select(row => (new IllustrateData { id = row.Key }, row.Value));

    /// <summary>Several rows may share a place in the book: the first one takes it.</summary>
    private static IEnumerable<(IllustrateData Entry, TRow Row)> OnePerOrder<TRow>(
        IEnumerable<(IllustrateData Entry, TRow Row)> entries,
        Func<TRow, int> page,
        Func<TRow, int> order,
        HashSet<int> taken) =>
        entries.Where(entry => page(entry.Row) != NotInBook && taken.Add(order(entry.Row)));

    /// <summary>
    /// The sort is stable: entries with equal keys keep the order in which they came in. A page
    /// without entries has no key in the result, so callers must look it up with care.
    /// </summary>
    private static Dictionary<int, List<IllustrateData>> Pages<TRow>(
        IEnumerable<(IllustrateData Entry, TRow Row)> entries,
        Func<TRow, int> page,
        Func<TRow, int, int> order) =>
        entries.Where(entry => page(entry.Row) != NotInBook)
            .GroupBy(entry => page(entry.Row))
            .ToDictionary(
                group => group.Key,
                group => group.OrderBy(entry => order(entry.Row, entry.Entry.id)).Select(entry => entry.Entry).ToList());
}
