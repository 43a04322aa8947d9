/*
 * Draws item ids for star boxes out of the item table, by box type, level and weight. GetNewBoxID
 * first looks for a promised item if the box is normal, and otherwise picks at random among what
 * is not excluded. The account's boxGetItemHistory is the shared record of what was given; a drawn
 * id enters it only when the caller saves it, as StarBoxManager.SaveResult does.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;
using ItemRow = Dusmere.ProtoConfig.Item;

/// <summary>The contents of star boxes. Each job has one, and its type is the job's number.</summary>
public sealed class StarBoxLogicManager : Singleton<StarBoxLogicManager>
{
    public const int NormalLevel = 1;
    public const int AdvancedLevel = 2;

    private const int HighestItemLevel = 4;
    internal const int RepeatLimit = 10;

    private static ConfigureManager Tables => ConfigureManager.Instance;

    private static AccountData Account => AccountDataManager.Instance.AccountData;

    private static IEnumerable<ItemRow> BoxItems => Tables.GetItems().Values.Where(static row => row.isStarBoxItem == 1);

    public bool IsAllBoxOwned() => BoxItems.All(static row => Account.boxGetItemHistory.Contains(row.id));

    /// <summary>All that a box can hold, the commonest first.</summary>
    public List<ItemRow> GetContents(int boxType, int boxLevel = NormalLevel) =>
    [
        .. BoxItems
            .Where(row => row.starBoxLv == boxLevel
                && row.itemLevel is >= 0 and <= HighestItemLevel && row.@class.ToIntList('|').Contains(boxType))
            .OrderBy(static row => row.itemLevel),
    ];

    /// <summary>What a normal box has not given yet.</summary>
    public List<ItemRow> GetRemaining(int boxType) =>
        GetContents(boxType).FindAll(static row => !Account.boxGetItemHistory.Contains(row.id));

    /// <summary>
    /// Draws one item; recording and granting it is left to the caller. An empty box gives the item that bears repeating.
    /// </summary>
    public int GetNewBoxID(int p_BoxType, int boxLevel, KeyType keyType)
    {
        // A copy of the history, so that clearing it below to allow repeats leaves the account's
        // record whole.
        var excluded = Account.boxGetItemHistory.ToHashSet();
        if (boxLevel == NormalLevel)
        {
            return FindCertainItem(p_BoxType, excluded) ?? ExcuteRandomItemid(p_BoxType, boxLevel, keyType, excluded);
        }

        RecordItemsFromElsewhere();
        if (keyType != KeyType.MagicKey && MayRepeat(p_BoxType))
        {
            excluded.Clear();
        }

        return ExcuteRandomItemid(p_BoxType, boxLevel, keyType, excluded);
    }

    internal static void RecordItemsFromElsewhere()
    {
        foreach (int id in Account.itemHistory)
        {
            // An id that the table doesn't know yields null and fails the pattern. The check of
            // the history keeps repeated calls from adding an id twice.
            if (Tables.GetItems().GetValueOrDefault(id) is { isStarBoxItem: 1 } && !Account.boxGetItemHistory.Contains(id))
            {
                Account.boxGetItemHistory.Add(id);
            }
        }
    }

    /// <summary>The settings promise some items for a box's n-th opening: box type; openings so far; item.</summary>
    private static int? FindCertainItem(int boxType, HashSet<int> excluded)
    {
        // A box type without a counter has 0 openings, so an entry "2;0;15" promises item 15 to
        // type 2 while its count is still 0. Entries that aren't three numbers are passed over, as
        // are items already given, and the first match wins.
        int openings = Account.StarBoxOpenNum.Find(counter => counter.keyType == boxType)?.keyNum ?? 0;
        foreach (string entry in Tables.defaultConfig.StarBoxCertainlyLoot.ToParaList('|'))
        {
            if (entry.ToIntList(';') is [var type, var due, var item] && type == boxType && due == openings && !excluded.Contains(item))
            {
                return item;
            }
        }

        return null;
    }

    private int ExcuteRandomItemid(int type, int boxLevel, KeyType keyType, HashSet<int> excluded)
    {
        var candidates = GetContents(type, boxLevel).FindAll(row => !excluded.Contains(row.id));
        // The extra items are not checked against the excluded ones, so they may repeat; a magic
        // key therefore does without them. They join only while some box item, of whatever job or
        // level, is not excluded. Ids without a row drop out in OfType.
        if (boxLevel == AdvancedLevel && keyType != KeyType.MagicKey && BoxItems.Any(row => !excluded.Contains(row.id)))
        {
            candidates.AddRange(Tables.defaultConfig.AdvanceBoxExtenItemId.ToIntList('|').Select(Tables.GetItem).OfType<ItemRow>());
        }

        // If the draw yields nothing, as from an empty list, the configured repeat item stands in.
        return candidates.RandomPop(candidates.ConvertAll(static row => row.weight))?.id ?? Tables.defaultConfig.RepeatedlyItemID;
    }

    /// <summary>
    /// With a limit of 10, counts of 0 to 9 allow repeats; from 10 on, they need every advanced
    /// item of this type to be in the history. A missing job compares as false, which leaves the
    /// decision to the second condition.
    /// </summary>
    private bool MayRepeat(int boxType) => AccountDataManager.Instance.GetJob(boxType)?.boxItemRepeatNum < RepeatLimit
        || GetContents(boxType, AdvancedLevel).TrueForAll(static row => Account.boxGetItemHistory.Contains(row.id));
}
