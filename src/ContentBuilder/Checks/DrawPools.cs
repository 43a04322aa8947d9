/*
 * Compares what the tables offer with what the game's draws ask for, and reports each gap as an
 * error. Run goes through the DropClass rows, one for a job, and joins the gaps that Cards, Runes
 * and Awards find; these are reported at the row. Stories and daily tasks depend on no job, so
 * they are checked once and reported at their table. The helpers only yield the ends of sentences,
 * which Run completes with its lead.
 */
namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Does every draw find something: cards, runes and awards for each hero, stories for each floor, a task for each day?</summary>
internal sealed class DrawPools : ICheck
{
    /// <summary>
    /// The fewest runes that a boss reward pool must hold for a job.
    /// </summary>
    private const int Offers = 3;
    private const int LevelsPerRune = 3;
    /// <summary>
    /// Counts different award types, not awards: two awards of the same type are still one kind.
    /// </summary>
    private const int Kinds = 2;

    /// <summary>
    /// Cards and Stories both demand something for each of these floors.
    /// </summary>
    private static readonly int[] Floors = [1, 2, 3, 4];
    private static readonly DropLoot[] BossRewards = [DropLoot.LevelOne, DropLoot.LevelTwo, DropLoot.LevelThree];

    /// <summary>
    /// One fitting rune is enough for each of these pools, while those in BossRewards need as many
    /// as Offers says.
    /// </summary>
    private static readonly DropLoot[] SingleRunes =
    [
        DropLoot.ChestOne, DropLoot.ChestTwo, DropLoot.ChestThree, DropLoot.ChestFour,
        DropLoot.ShopOne, DropLoot.ShopTwo, DropLoot.ShopThree, DropLoot.shopFour,
        DropLoot.EventOneSmall, DropLoot.EventTwoSmall, DropLoot.EventThreeSmall, DropLoot.EventFourSmall,
        DropLoot.EventOneBig, DropLoot.EventTwoBig, DropLoot.EventThreeBig, DropLoot.EventFourBig,
        DropLoot.ExclusiveBuild, DropLoot.ChallengeBuildDungeon, DropLoot.InitialRune,
    ];

    public void Run(ContentTables tables, BuildContext context)
    {
        // Without the global settings there is no run to draw for, and that has been told.
        if (tables.Rows<DefaultConfigure>().FirstOrDefault().Row is not { } settings)
        {
            return;
        }

        foreach (var (drops, source) in tables.Rows<DropClass>())
        {
            var lacks = Cards(tables, drops, settings)
                .Concat(Runes(tables, drops.proro_key_1))
                .Concat(Awards(tables, drops.proro_key_1, settings));
            context.Report.Errors(source.Place, $"job {drops.proro_key_1} needs ", lacks);
        }

        context.Report.Errors(tables.PlaceOf(nameof(RandomEvent)), "there is no story ", Stories(tables));
        // Any value but 0 makes a task count as random.
        if (!tables.Rows<DailyTask>().Any(task => task.Row.isRandomTask != 0))
        {
            context.Report.Error(tables.PlaceOf(nameof(DailyTask)), "one task a day is drawn, but no row has isRandomTask: 1");
        }
    }

    private static IEnumerable<string> Cards(ContentTables tables, DropClass drops, DefaultConfigure settings)
    {
        var classes = drops.MonsterLootFunc.ToIntList('|');
        // Only cards with preLvCard 0 count, and one class shared with the job's MonsterLootFunc
        // is enough.
        var cards = tables.Rows<NewCard>().Select(entry => entry.Row)
            .Where(card => card.preLvCard == 0 && card.belongFunc.ToIntList('|').Exists(classes.Contains)).ToList();

        // Lists of weights for the card levels 0 to 3.
        var levels = tables.Rows<MonsterConfig>().Select(monster => monster.Row.cardLoot.ToIntList(';'))
            .Append(settings.RandomReplaceCardWeigh.ToIntList('|')).Append(drops.FlipModeInitialCardWeigh.ToIntList('|'))
            .SelectMany(weights => weights.Index().Where(weight => weight.Item > 0).Select(weight => weight.Index)).Distinct();
        // A level is needed once any list gives it a weight above 0: "0;5;0;2" asks for levels 1
        // and 3. If the level 3 cards name only the floors "1|2", the message lists 3 and 4. A
        // card's floors are single values, so "1|3" leaves out 2.
        return from level in levels
               let bare = Floors
                   .Where(floor => !cards.Exists(card => card.CardLevel == level && card.floor.ToIntList('|').Contains(floor)))
                   .ToList()
               where bare.Count > 0
               select $"a card of level {level} on floor {string.Join(", ", bare)}, "
                   + "since a cardLoot or another list of weights asks for one";
    }

    private static IEnumerable<string> Runes(ContentTables tables, int job)
    {
        // Owner 0 fits every job. A loot list with -1 anywhere takes the rune out of all pools,
        // even those it also names.
        var pools = tables.Rows<Rune>().Where(rune => rune.Row.profession.ToIntList('|').Exists(owner => owner == 0 || owner == job))
            .Select(rune => rune.Row.loot.ToIntList(';'))
            .Where(loot => !loot.Contains(-1))
            .SelectMany(loot => loot)
            .ToLookup(pool => (DropLoot)pool);
        // A pool that no rune names gives an empty group, so it counts 0 and is reported as well.
        return from pool in BossRewards.Concat(SingleRunes)
               let needed = BossRewards.Contains(pool) ? Offers : 1
               where pools[pool].Count() < needed
               select $"{needed} of the runes to have loot {(int)pool} ({pool})";
    }

    // Every third level offers runes. A single award would be no choice.
    private static IEnumerable<string> Awards(ContentTables tables, int job, DefaultConfigure settings)
    {
        var kinds = settings.LvUpDropControl.ToIntList('|');
        var awards = tables.Rows<DropStaff>().Select(entry => entry.Row)
            .Where(award => award.IsIn(StaffPool.LevelUp) && award.IsFor(job) && kinds.Contains(award.type)).ToList();
        // Levels 2, 4, 5 and 7 are checked, 3 and 6 are not. Three awards of one type at level 4
        // make one kind and are reported.
        return from level in tables.Rows<LvUp>()
               let lv = level.Row.lv
               where level.Row.job == job && lv > 1 && lv % LevelsPerRune != 0
               where awards.Where(award => award.IsForLevel(lv)).DistinctBy(award => award.type).Count() < Kinds
               select $"{Kinds} kinds of DropStaff to choose from at level {lv} "
                   + $"(dropWhere: {nameof(StaffPool.LevelUp)}, kinds of LvUpDropControl)";
    }

    /// <summary>
    /// Each floor needs a story of kind 0 and one of kind 1, with a weight above 0. Here the first
    /// and last numbers of floor are the ends of a range: "1|3" covers 2 as well, "2" only itself,
    /// and an empty list no floor.
    /// </summary>
    private static IEnumerable<string> Stories(ContentTables tables) =>
        from floor in Floors
        from kind in (int[])[0, 1]
        where !tables.Rows<RandomEvent>().Any(story => story.Row.isRandomEventBuilding == kind && story.Row.weight > 0
            && story.Row.floor.ToIntList('|') is [_, ..] range && range[0] <= floor && floor <= range[^1])
        select $"with isRandomEventBuilding: {kind} for floor {floor}";
}
