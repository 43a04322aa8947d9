/*
 * Gives access to the account's keys, coins, potions, watched marks and camera option. The
 * counters for keys, fragments and resurgence coins change only the record in memory, so their
 * callers have to save; the camera option and the watched marks are saved here. Potions() is the
 * shared list behind both potion methods.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

public sealed partial class AccountDataManager
{
    private const int FragmentsPerMagicKey = 2;

    public int GetUnLockItemsNum() => AccountData.unlockItems.Count;

    /// <summary>Two fragments become a key; one call makes one key at most.</summary>
    public void AddMagicKeyFragment(int addNum)
    {
        // With 1 fragment held, adding 4 makes 5; one key is made and 3 fragments stay for later
        // calls.
        AccountData.MagicKeyFragment += addNum;
        if (AccountData.MagicKeyFragment >= FragmentsPerMagicKey)
        {
            AccountData.MagicKeyFragment -= FragmentsPerMagicKey;
            AddMagicKey(1);
        }
    }

    /// <summary>
    /// Gives an empty list when there is no current job, so callers need no null check.
    /// </summary>
    public List<int> GetRuneUpgrade() => CurrentJob?.upgradeRunes ?? [];

    /// <summary>The camera can always be dragged, whatever the account's option says.</summary>
    public bool IsCanDragCamera() => true;

    public void SetCameraCanDrag(bool canDrag)
    {
        AccountData.isOpenCameraDrag = canDrag ? 1 : 0;
        SaveAccountData();
    }

    public void SetAllCardWatched() => SetAllWatched(cards);

    public void SetAllMonsterWatched() => SetAllWatched(monsters);

    public void SetAllRuneWatched() => SetAllWatched(runes);

    public void SetAllStarItemWatched() => SetAllWatched(starItems);

    public int GetResurgenceCoin() => AccountData.resurgenceCoin;

    public void SubResurgenceCoin() => AccountData.resurgenceCoin--;

    public int GetKeyNum() => AccountData.KeyNum;

    public void AddMagicKey(int addNum) => AccountData.MagicKey += addNum;

    public int GetMagicKeyNum() => AccountData.MagicKey;

    public int GetMagicKeyFragmentNum() => AccountData.MagicKeyFragment;

    /// <summary>What the active potions add to the star dust of a run.</summary>
    public float UsePotion()
    {
        // The additions are matched to the potions by position, as in
        // "day|week|month|quarter|forever".
        var additions = Tables.defaultConfig.StarPotionAddition.ToIntList('|');
        var potions = Potions();
        float sum = 0;
        // Stops at the shorter of the two, so a setting with fewer than five numbers leaves the
        // last potions without an addition.
        for (int i = 0; i < Math.Min(additions.Count, potions.Length); i++)
        {
            // An empty slot, or one whose time is 0, adds nothing.
            sum += potions[i].Potion is { time: > 0 } ? additions[i] : 0;
        }

        return sum;
    }

    /// <summary>The time left of each potion, in the form of <see cref="PotionDataExtern.RemainTime"/>.</summary>
    public long[] GetPotionInfo() => Array.ConvertAll(
        Potions(),
        slot => slot.Potion is { } potion ? (long)PotionDataExtern.RemainTime(potion, slot.Days) : 0);

    /// <summary>
    /// Saves once, after the whole book is marked.
    /// </summary>
    private void SetAllWatched(CollectionBook book)
    {
        book.SetAllWatched();
        SaveAccountData();
    }

    /// <summary>
    /// The order is a contract: UsePotion pairs it with the configured additions, and GetPotionInfo
    /// returns its times in it.
    /// </summary>
    private (Potin? Potion, int Days)[] Potions() =>
    [
        (AccountData.potionDay, PotionDataExtern.Day),
        (AccountData.potionWeek, PotionDataExtern.Week),
        (AccountData.potionMonth, PotionDataExtern.Month),
        (AccountData.potionQuarter, PotionDataExtern.Quarter),
        (AccountData.potionForever, PotionDataExtern.Forever),
    ];
}
