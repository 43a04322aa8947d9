/*
 * Enters ids into the four collection books and answers lookups and counts from them. The public
 * unlock methods all end in Unlock, which stores the account only when a book reports a change.
 * IndexLists ties the books to the lists of the current AccountData and rebuilds ItemDictionary
 * from its items, so it has to run again whenever those lists are replaced. CheckCardBook derives
 * cards from owned items and unlocked jobs, and killed monsters arrive through an event.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Analytics;
using Dusmere.QellData;

/// <summary>The collection books of cards, monsters, runes and star items.</summary>
public sealed partial class AccountDataManager
{
    private readonly CollectionBook cards = new();
    private readonly CollectionBook monsters = new();
    private readonly CollectionBook runes = new();
    private readonly CollectionBook starItems = new();

    public Dictionary<int, IllustrateData> unlockCardDictionary => cards.Index;

    public Dictionary<int, IllustrateData> unlockMonsterDictionary => monsters.Index;

    public Dictionary<int, IllustrateData> unlockRuneDictionary => runes.Index;

    public Dictionary<int, IllustrateData> unlockItemDictionary => starItems.Index;

    public void UnLockCard(int id) => Unlock(cards, [id]);

    public void UnLockCard(IEnumerable<int> ids) => Unlock(cards, ids);

    public void UnLockMonster(int id) => Unlock(monsters, [id]);

    public void UnLockMonster(IEnumerable<int> ids) => Unlock(monsters, ids);

    public void UnLockRune(int id) => Unlock(runes, [id]);

    public void UnLockRune(IEnumerable<int> ids) => Unlock(runes, ids);

    public void UnLockItems(int id) => Unlock(starItems, [id]);

    public void UnLockItems(IEnumerable<int> ids) => Unlock(starItems, ids);

    public int GetUnLockCardNum() => AccountData.unlockCards.Count;

    public int GetUnLockMonsterNum() => AccountData.unlockMonsters.Count;

    /// <summary>
    /// An entry whose id has no monster row yields null, which equals no page number, so it is left
    /// out of this count though the count without a page includes it.
    /// </summary>
    public int GetUnLockMonsterNum(int monsterBookType) => AccountData.unlockMonsters.Count(
        entry => Tables.GetAllMonster().GetValueOrDefault(entry.id)?.monsterBookType == monsterBookType);

    /// <summary>Enters the cards that the owned items have opened for the unlocked jobs.</summary>
    public void CheckCardBook()
    {
        // A card needs every item it lists: with "5;8", owning 5 alone is not enough. A card whose
        // list comes out empty passes this test and depends on its job alone.
        var owned = AccountData.LootByItemId.ToHashSet();
        UnLockCard(AllCards
            .Where(card => card.LootByItemID.ToIntList(';').TrueForAll(owned.Contains) && CheckJobUnlock(card.cardBookType))
            .Select(card => card.id));
    }

    /// <summary>Opens all books, for developers.</summary>
    public void TestUnlockAllBook()
    {
        UnLockCard(AllCards.Select(card => card.id));
        UnLockMonster(Tables.GetAllMonster().Keys);
        UnLockRune(Tables.GetRuneConfig()?.Keys ?? Enumerable.Empty<int>());
        UnLockItems(Tables.GetItems().Keys);
    }

    private static IEnumerable<ProtoConfig.NewCard> AllCards =>
        Tables.GetAllCard()?.Values ?? Enumerable.Empty<ProtoConfig.NewCard>();

    private void OnStatEventKillMonster(StatEventKillMonster e) => UnLockMonster(e.MonsterId);

    /// <summary>
    /// Must follow any replacement of AccountData or its lists; until then unlocks and lookups
    /// would work on the former ones.
    /// </summary>
    internal void IndexLists()
    {
        cards.Attach(AccountData.unlockCards);
        monsters.Attach(AccountData.unlockMonsters);
        runes.Attach(AccountData.unlockRunes);
        starItems.Attach(AccountData.unlockItems);
        ItemDictionary.Clear();
        foreach (var item in AccountData.items)
        {
            // With two items of one id the first is indexed; the second stays in the account's
            // list but cannot be found here.
            ItemDictionary.TryAdd(item.Id, item);
        }
    }

    /// <summary>
    /// The guide is asked first, so during the tutorial the ids are not even enumerated and the
    /// book stays as it is. Ids that change nothing cause no save.
    /// </summary>
    private void Unlock(CollectionBook book, IEnumerable<int> ids)
    {
        // What the tutorial shows stands in no book.
        if (!Guide.GuideManager.Instance.IsGuiding && book.Add(ids))
        {
            SaveAccountData();
        }
    }
}
