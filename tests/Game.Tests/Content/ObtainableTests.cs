/*
 * Checks for each hero that the talents, skins, runes, skills and cards in the tables can be
 * reached from something that play hands out. The items from first clears and from the hero's box
 * are gathered first, because skins, runes and some cards depend on them. Cards start from a set
 * of those given directly, which then grows through upgrades and through cards made by other cards
 * until nothing new turns up. Whatever is left outside is reported by name.
 */
namespace Dusmere.Game.Tests.Content;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.Game.Tests.Run;
using Dusmere.ProtoConfig;
using Xunit;

/// <summary>Follows the tables from what play gives away to each row of a hero: nothing may be left over.</summary>
public sealed class ObtainableTests
{
    [Theory]
    [InlineData(Job_Type.Warrior, 101, 899)]
    [InlineData(Job_Type.Samurai, 15001, 15999)]
    [InlineData(Job_Type.Paladin, 30001, 30999)]
    [InlineData(Job_Type.Necromancer, 45001, 45999)]
    [InlineData(Job_Type.Elementalist, 20001, 20999)]
    [InlineData(Job_Type.Alchemist, 50001, 50999)]
    public void Every_card_rune_skill_talent_and_skin_of_a_hero_can_be_had(Job_Type hero, int firstCard, int lastCard)
    {
        using var game = new RunGame();
        var (tables, account, id) = (RunGame.Tables, AccountDataManager.Instance, (int)hero);
        var job = account.GetJob(hero)!;
        (job.isUnlock, job.HoldMeteorNum, account.AccountData.DarkMeteor) = (1, 200, 6);
        var start = tables.GetPlayerConfig(hero)!;
        // Sorted by path because the count in the next assertion does the unlocking itself, one
        // talent after another in this order. Each must succeed with the meteors set above.
        var talents = TalentManager.Instance.AllTalentInfo(job).Select(static info => info.Config).OrderBy(static row => row.path).ToList();
        Assert.Equal(
            tables.GetAllTalentConfig().Values.Count(row => row.jobtype == id),
            talents.Count(row => JobDataExtern.UnlockTalent(job, row.ID)));

        // First clears and his box.
        var items = tables.GetAllGameDifficulties().Values
            .Select(static row => row.PassRewardItemId)
            .Append(tables.defaultConfig.Diff0PassReward)
            .SelectMany(static cell => cell.ToParaList(';'))
            .Select(static pair => pair.ToIntList('-'))
            .Where(pair => pair[0] == id)
            .Select(static pair => pair[1])
            .Concat(tables.GetItems().Values
                .Where(item => item is { isStarBoxItem: 1, weight: > 0 } && item.@class.ToIntList('|').Contains(id))
                .Select(static item => item.id))
            .ToHashSet();
        // The first skin is passed over. For the others, each item named in the condition must be
        // among those gathered above.
        Assert.All(tables.GetSkinsByJob(hero).Skip(1), skin => Assert.Subset(items, skin.condition.ToIntList('|').ToHashSet()));

        var runes = tables.GetRuneConfig()!.Values.Where(rune => rune.profession.ToIntList('|').Contains(id)).ToList();
        var given = Ids(start.randomSkill, start.untraSkill, start.startRune);
        // A rune is lost if the hero does not start with it and either its loot cell is "-1" or it
        // hangs on an item that he cannot get. A LootByItemID of 0 asks for no item.
        var lost = runes.Where(rune => !given.Contains(rune.ID)
            && (rune.loot == "-1" || (rune.LootByItemID > 0 && !items.Contains(rune.LootByItemID))));
        Assert.Empty(lost.Select(static rune => rune.name));

        var skills = tables.GetDropStaffConfig()!.Values
            .Where(award => award.weight > 0 && award.@class.ToIntList('|').Contains(id))
            .Select(static award => award.num);
        // Each hero has four skills with ids in a row: for hero 6 they are 30601 to 30604. Each
        // must be dropped with a weight above 0 or be the one he starts with.
        Assert.Empty(Enumerable.Range(30001 + (100 * id), 4).Except(skills).Except(Ids(start.skillID)));

        var classes = Ids(tables.GetDropClassConfig(id)!.MonsterLootFunc);
        var cards = tables.GetAllCard()!.Values.Where(card => card.id >= firstCard && card.id <= lastCard).ToList();
        var had = Ids([start.cardSlot, .. talents.Select(static talent => talent.showCardId)]);
        had.UnionWith(tables.GetAllMonster().Select(static monster => monster.Value.psionicCardId));
        // Only base forms count as dropped, and they need a class in common with the hero's loot,
        // at least one floor, and either no item or one that he can get. Upgraded forms have to be
        // reached through the loop below.
        had.UnionWith(cards.Where(card => card.preLvCard == 0 && Ids(card.belongFunc).Overlaps(classes) && Ids(card.floor).Count > 0
            && (card.LootByItemID == "-1" || Ids(card.LootByItemID).Overlaps(items))).Select(static card => card.id));

        // Upgrades, infused forms, and what a card makes in a battle.
        for (int known = 0; known < had.Count;)
        {
            // Each pass looks once more at the cards known so far, and the loop ends when a pass
            // adds nothing. If A upgrades to B and B makes C, the first pass adds B, the second C,
            // and the third ends it.
            known = had.Count;
            var further = cards.Where(card => had.Contains(card.id))
                .SelectMany(card => Ids([card.ElementsCardsId, .. Functions(card)]).Append(card.nextLvCard));
            had.UnionWith([.. further]);
        }

        Assert.Empty(cards.Where(card => !had.Contains(card.id)).Select(static card => card.name));

        // A key without an intention gives nothing. The numbers found in the functions are all
        // taken as card ids; those that match no row of this hero do no harm, since only his own
        // cards are checked.
        IEnumerable<string> Functions(NewCard card) =>
            card.Intentions.ToParaList('|').SelectMany(key => tables.GetIntention(key)?.functions ?? []);
    }

    /// <summary>
    /// Reads the positive numbers out of cells with any of the three separators; null, empty and
    /// non-numeric parts fall away. The minus sign separates too, so "-1" comes out as 1, and a
    /// cell where "-1" has a meaning of its own must be compared as text first, as is done for
    /// LootByItemID.
    /// </summary>
    private static HashSet<int> Ids(params string?[] cells) =>
        [.. cells.SelectMany(static cell => (cell ?? "").Split('|', ';', '-'))
            .Select(static part => int.TryParse(part, out int id) ? id : 0)
            .Where(static id => id > 0)];
}
