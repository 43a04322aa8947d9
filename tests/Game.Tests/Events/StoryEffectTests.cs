/*
 * Runs single story effects from their command text and compares the state of the run before and
 * after. Start creates the effect, answers its prompts and counts the calls of its end callback,
 * while Look reduces the run to named numbers whose differences are matched with a table. The
 * table is itself checked against the effect keys found by reflection. Other cases cover effects
 * that find nothing to do and a potion for which there is no room. Hero and Run belong to the
 * running game, so each test opens one first.
 */
namespace Dusmere.Game.Tests.Events;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Game.Tests.Run;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;
using static Dusmere.Game.Tests.Run.RunGame;

public sealed class StoryEffectTests
{
    /// <summary>
    /// A hero with 30 of 40 life, 15 gold and the deck chop, chop, stain, stain, stain; every prompt gets its first answer.
    /// </summary>
    private static readonly (string Command, string Changes)[] Outcomes =
    [
        ("ADDBASEACTION:1", "action+1"), ("LOSSBASEACTION:1", "action-1"), ("ADDBASEMANA:2", "mana+2"), ("LOSSBASEMANA:9", "mana-3"),
        ("ADDCARDDRAW:1", "draw+1"), ("EQUIPSLOT:1", "slots+1"), ("ADDEXP:1", "exp+1"),
        ("addgold:5", "gold+5"), ("LOSSGOLD:99", "gold-15"), ("LOSSGOLDPERCENT:10", "gold-2"), ("RATEADDGOLD:0.9:50", "gold+50"),
        ("ADDHP:99", "hp+10"), ("PLAYERGETHPPERCENT:0.1", "hp+4"), ("LOSSHP:100", "hp-29"), ("LOSSHPPERCENT:0.25", "hp-8"),
        ("ADDMAXHP:5", "hp+5 maxhp+5"), ("ADDMAXHP:-5", "maxhp-5"), ("LOSSMAXHP:500", "hp-29 maxhp-39"),
        ("BLEEDWITHWALK:3", "bleed+3"), ("FOLLOWFIGHTBUFF:3:2001:2:1", "buffs+32"), ("GETSKILL:20001", "skills+1"),
        ("GETCARD:101:3", "cards+3 upgradable+3"), ("GETCARD:101:0", ""), ("RATEGETCARD:0.9:951:1", "cards+1"),
        ("DELETECARD", "cards-1 upgradable-1"), ("RANDOMDELETECARD:9", "cards-5 upgradable-2"), ("DELETECURSECARD:x:12", "hp-24 cards-2"),
        ("HALFPRICESELLCARD", "gold+20 cards-1 upgradable-1"), ("SELLCARDVALUEPERCENT:75", "gold+30 cards-1 upgradable-1"),
        ("SELECTCOPYCARD", "cards+1 upgradable+1"), ("THREESELECTIONONE", "cards-1 *"), ("EXCHANGECARD", "*"),
        ("DISCOVERCLASSCARD", "cards+1 *"), ("GETRANDOMLEGENDARYCARD", "cards+1 *"),
        ("UPGRADECARD:5", "upgradable-2"), ("UPGRADECARDMAX:1", "upgradable-1"),
        ("UPGRADEALLCARDS", "upgradable-2"), ("UPGRADEALLCARDMAX", "upgradable-2"),
        ("ADDRUNE:1006", "runes+1"), ("RANDOMSMALLRUNE", "runes+1 *"), ("RANDOMLARGERUNE", "runes+1 *"), ("PLAYERLEVELUP:2", "level+2 *"),
        ("ADDKILLMONSTER:2", "kills+2"), ("LOSSKILLMONSTER:1", "kills-1"),
        ("SUMMONCHEST:2", "chests+2"), ("SUMMONMIMIC:1", "chests+1"), ("SUMMONAPPOINTEDCHEST:0:101", "chests+1"),
        ("SUMMONMONSTERS:1", "monsters+1"), ("SUMMONHIDEMONSTERS:1", "hidden+1"), ("SEETHEHIDEMON", "hidden-1 *"), ("REFRESHMONSTER", ""),
        ("FIGHTMONSTER:1101", "fight+1101"), ("NEXTDUNGEON", "floor+1 *"), ("RESTARTDUNGEON", "leaving+1 *"),
        ("COMPLETEARCHIVE:{achievement}", "achieved+1"), ("JUMPSTORYBOARD:201", "cards-1 upgradable-1"), ("LEAVE", ""), ("ENDING", ""),
    ];

    /// <summary>
    /// Faults are gathered and not asserted row by row, so one run names every command that
    /// misbehaves.
    /// </summary>
    [Fact]
    public void Every_effect_does_its_work_and_reports_its_end_once()
    {
        // Ties the table to the code: an effect without a row, or a row without an effect, fails
        // here. Commands are upper-cased first, because a row such as addgold:5 also tests that
        // case does not matter. Only the table's side is made distinct, so a key declared twice
        // fails too.
        Assert.Equal(RandomEventKeys(), Outcomes.Select(outcome => outcome.Command.Split(':')[0].ToUpperInvariant()).Distinct().Order());
        var faults = new List<string>();
        foreach ((string command, string expected) in Outcomes)
        {
            // Each row gets a game of its own, so no outcome carries over into the next.
            using var game = OnMap();
            (Hero.hp, Hero.maxhp, Hero.coin, Hero.mp, Run.Floor.DungkillMonsterNum) = (30, 40, 15, 3, 1);
            // The two 101 are the upgradable cards, which is why UPGRADECARD:5 changes only two.
            // With 30 life, DELETECURSECARD:x:12 removes two of the three 951 for 24, as a third
            // would cost more than is left.
            SetDeck(101, 101, 951, 951, 951);
            var before = Look(game);

            // The id is looked up in the running game, since only an achievement that is still
            // open can raise the count.
            int ends = Start(game, command.Replace("{achievement}", $"{AchievementManager.Instance.GetUnComplete()[0].id}"));

            // Zip pairs the two looks by position, so the changes come in the order of Look and
            // the table must list them likewise. Gold going from 15 to 20 becomes "gold+5"; equal
            // values are dropped.
            string[] changes =
            [
                .. Look(game).Zip(before)
                    .Where(pair => pair.First != pair.Second)
                    .Select(pair => $"{pair.First.Name}{pair.First.Value - pair.Second.Value:+0;-0}"),
            ];
            // A star at the end allows further changes: "cards+1 *" asks for cards+1 and lets
            // anything else pass, and "*" alone asks only for the single end. Without a star the
            // whole text must match, so "" means that nothing changed.
            bool fits = expected.EndsWith('*')
                ? expected.Split(' ').SkipLast(1).All(changes.Contains)
                : string.Join(' ', changes) == expected;
            if (!fits || ends != 1)
            {
                faults.Add($"{command}: \"{string.Join(' ', changes)}\" instead of \"{expected}\", ended {ends} times");
            }
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Theory]
    [InlineData("DELETECARD", "当前没有卡牌")]
    [InlineData("HALFPRICESELLCARD", "当前没有卡牌")]
    [InlineData("DELETECURSECARD:x:0", "needs a price")]
    [InlineData("DELETECURSECARD:x:5", "no card delete!")]
    [InlineData("ADDRUNE:7", "Rune [7]")]
    [InlineData("FIGHTMONSTER:7", "7")]
    [InlineData("JUMPSTORYBOARD:7", "by ID:7")]
    [InlineData("ADDGOLD:x", "int parse error! para [x], type [RandomEvents.Effect.AddGold]")]
    [InlineData("THREESELECTIONONE", "")]
    [InlineData("SELECTCOPYCARD", "")]
    [InlineData("UPGRADECARD:2", "")]
    public void An_effect_that_finds_nothing_to_do_lets_the_story_go_on(string command, string complaint)
    {
        using var game = OnMap();
        game.Expect(complaint.Length > 0 ? [complaint] : []);
        // Called without cards this empties the deck, which leaves the card effects nothing to
        // work on.
        SetDeck();
        var before = Look(game);

        // Even a refused or unreadable command must call its end once, or the story would wait for
        // it forever.
        Assert.Equal(1, Start(game, command));
        Assert.Equal(before, Look(game));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void For_a_potion_without_room_an_old_one_may_be_given_up(bool isFromRune)
    {
        using var game = OnMap();
        // Fills up with 20002 until the limit is reached, so the 20001 granted later can be told
        // from the old ones.
        while (!HeroExtern.IsOnceSkillCountToLimit(Hero))
        {
            HeroExtern.GrantSkill(Hero, 20002, null);
        }

        int ends = 0;
        if (isFromRune)
        {
            JobDataRune.EnSock(Run.Job, new Rune { ID = 777_777, effect = "AddSkill;20001" }, needPop: false, () => ends++);
        }
        else
        {
            RandomEventEffectManager.Instance.CreateEffect(["GETSKILL", "20001"])!.Start(() => ends++);
        }

        // The end is held back while the question is open, whether the potion comes from a rune or
        // from a story effect.
        Assert.Equal(0, ends);
        game.Asked<MedicineSwapPrompt>().Replace();

        Assert.Equal((1, 20001), (ends, HeroExtern.GetOnceSkills(Hero)[^1]));
    }

    /// <summary>
    /// Replaces the contents of the hero's deck in place; StoryTests and HouseWindowTests use it
    /// too. It needs a running game.
    /// </summary>
    internal static void SetDeck(params int[] cards)
    {
        Hero.cards.Clear();
        Hero.cards.AddRange(cards);
    }

    /// <summary>
    /// Reads the keys from the attributes on the types themselves, without inherited ones, so a new
    /// effect turns up here without being registered in the test.
    /// </summary>
    private static IEnumerable<string> RandomEventKeys() => typeof(StoryCommand).Assembly.GetTypes()
        .SelectMany(type => type.GetCustomAttributes(false).OfType<RandomEvents.Effect.RandomEventEffectAttr>())
        .Select(attribute => attribute.Key).Order();

    /// <summary>
    /// Returns how often the effect reported its end; the callers want exactly 1.
    /// </summary>
    private static int Start(RunGame game, string command)
    {
        int ends = 0;
        RandomEventEffectManager.Instance.CreateEffect([.. command.Split(':')])!.Start(() => ends++);
        game.AnswerAll();
        // An effect that leads to a fight ends only when the fight is over. No battle is played
        // here, so its callback is called directly.
        if (game.Headless.Stage.NextBattle is { Over: { } end })
        {
            end();
        }

        return ends;
    }

    /// <summary>
    /// Both calls must give the same names in the same order, as they are compared by position.
    /// Buffs are packed into one number, count times 10 plus layer: FOLLOWFIGHTBUFF:3:2001:2:1
    /// gives 3 * 10 + 2 = 32. Without a next battle or next map the entry is 0.
    /// </summary>
    private static (string Name, int Value)[] Look(RunGame game) =>
    [
        ("hp", Hero.hp), ("maxhp", Hero.maxhp), ("gold", Hero.coin), ("mana", Hero.mp), ("action", Hero.action), ("draw", Hero.cardNum),
        ("slots", Hero.equipslot), ("exp", Hero.exp), ("level", Hero.level), ("bleed", Hero.bleedInterval),
        ("cards", Hero.cards.Count), ("upgradable", Run.GetCanUpgradeCardNum()),
        ("runes", Hero.EquipRunes.Count), ("skills", Hero.skills.Count),
        ("buffs", Hero.buffCounts.Sum(entry => (entry.count * 10) + entry.buff!.layer)),
        ("kills", Run.Floor.DungkillMonsterNum), ("floor", Run.Floor.level),
        ("chests", Cells(GridType.Chest)), ("monsters", Cells(GridType.Enemy)), ("hidden", Cells(GridType.InvisibleMonster)),
        ("fight", game.Headless.Stage.NextBattle?.MonsterId ?? 0), ("leaving", game.Headless.Stage.NextMap is null ? 0 : 1),
        ("achieved", AchievementManager.Instance.GetComplete().Count),
    ];

    private static int Cells(GridType kind) => Run.CurrentMap.GetAll(kind).Count;
}
