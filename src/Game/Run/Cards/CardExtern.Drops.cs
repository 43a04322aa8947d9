/*
 * Decides from a card's row whether the present run may offer it. IsCanDrop tests the floor if
 * asked, then what the job or account has unlocked, then the hero's cards and runes; the first
 * failure rules the card out.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>Which cards a run may offer.</summary>
public static partial class CardExtern
{
    private const int EndOfList = -1;

    /// <summary>The card is the plain form of one that talents can advance.</summary>
    public static bool IsCardCanAdvance(NewCard? card) => card?.isAdvancedCard == 1;

    public static bool IsCanDrop(NewCard card, bool isNeedCheckfloor)
    {
        var run = PlayerData.Instance;
        // A cell of "1|3" admits levels 1 and 3. Without a current dungeon the level counts as 0,
        // and an empty cell admits none.
        if (isNeedCheckfloor && !card.floor.ToIntList('|').Contains(run.currentDung?.level ?? 0))
        {
            return false;
        }

        var account = AccountDataManager.Instance;
        var openers = Entries(card.LootByItemID);
        // One opener is enough, either among the current job's talents or in the account's list. A
        // card without openers passes.
        if (openers.Count > 0
            && !openers.Exists(id => account.CurrentJob?.TalentId.Contains(id) == true || account.AccountData.LootByItemId.Contains(id)))
        {
            return false;
        }

        // Without a hero these rules are skipped. Otherwise the hero needs all of the listed cards
        // and runes, and none of the excluded cards.
        return run.heroData is not { } hero
            || (Entries(card.LootByCardId).TrueForAll(hero.cards.Contains)
                && !Entries(card.DontLootByCardId).Exists(hero.cards.Contains)
                && Entries(card.LootBySkillId).TrueForAll(hero.EquipRunes.Contains));
    }

    /// <summary>
    /// Reading stops at the first -1: "4|7|-1|9" gives 4 and 7, and "-1" alone gives an empty list.
    /// </summary>
    private static List<int> Entries(string? cell) => [.. cell.ToIntList('|').TakeWhile(id => id != EndOfList)];
}
