/*
 * Checks how runes are socketed, offered, sold and saved, and what they give in battle and at the
 * start of a run. Made-up runes go straight into JobDataRune.EnSock, whose callback must run even
 * when an effect fails, while others are picked from the tables. Offers are read from RuneManager
 * without removing anything from the pool, so asking twice doesn't change the result.
 */
namespace Dusmere.Game.Tests.Run;

using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;
using static RunGame;

public sealed class RuneTests
{
    /// <summary>
    /// Marks the runes built here, so that EquipRunes can be searched for them.
    /// </summary>
    private const int Id = 777_777;

    /// <summary>
    /// Effects are entries parted by a bar, with fields parted by semicolons. In the last case the
    /// faultless addGold;5 gives nothing either, because it follows an unknown entry.
    /// </summary>
    [Theory]
    [InlineData("addGold;1;2", "rune's effect is error")]
    [InlineData("addExp;5;", "rune's effect is error")]
    [InlineData("deleteCard", "rune's effect is wrong")]
    [InlineData("lvUp;1;2", "now is3Rune's ID:")]
    [InlineData("AddMonCard;101;", "AddMonCard effect error: AddMonCard;101;")]
    [InlineData("Nonsense;1|addGold;5", "Can not found the rune Effect")]
    public void A_faulty_entry_gives_nothing_and_holds_nothing_up(string effect, string complaint)
    {
        using var game = OnMap();
        game.Expect(complaint);
        var (gold, exp, ends) = (Hero.coin, Hero.exp, 0);

        JobDataRune.EnSock(Run.Job, new Rune { ID = Id, effect = effect }, needPop: false, () => ends++);

        // The callback has to come exactly once. Without it, whatever waits for the rune would
        // stand still.
        Assert.Equal((gold, exp, 1), (Hero.coin, Hero.exp, ends));
    }

    [Fact]
    public void A_rune_that_waits_for_a_pick_is_not_in_the_save_by_halves()
    {
        using var game = OnMap();
        int gold = Hero.coin;
        // The 50 gold come before the entries that need a pick, so a save in between could hold
        // the gold without the rune. After the restart neither may be there.
        JobDataRune.EnSock(Run.Job, new Rune { ID = Id, effect = "addGold;50|upgradeCardRandom;1|deleteCard;1" }, needPop: false, null);

        game.Restart();

        Assert.Equal((gold, false), (Hero.coin, Hero.EquipRunes.Contains(Id)));
    }

    [Fact]
    public void A_single_rune_is_neither_offered_nor_socketed_twice()
    {
        using var game = OnMap();
        var pool = RuneManager.Instance.GetConditionRunes(
            Hero.job, (int)DropLoot.ChestOne, RuneManager.WholePool, needCheck: false, needRemoveFromPool: false, null)!;
        int rune = pool.First(static id => Tables.GetRune(id)!.IsRepetition == 0);
        int ends = 0;
        JobDataRune.EnSock(Run.Job, rune, needPop: true, () => ends++);
        game.AnswerAll();

        JobDataRune.EnSock(Run.Job, rune, needPop: true, () => ends++);

        // The second attempt adds no rune but still calls back, hence 2 ends and 1 rune.
        Assert.Equal((2, 1), (ends, Hero.EquipRunes.Count(id => id == rune)));
        Assert.DoesNotContain(
            rune,
            RuneManager.Instance.GetConditionRunes(Hero.job, (int)DropLoot.ChestOne, RuneManager.WholePool, false, false, null)!);
    }

    [Theory]
    [InlineData(1016, false)]
    [InlineData(1034, false)]
    [InlineData(1012, true)]
    public void A_rune_that_brings_only_experience_is_not_offered_at_the_highest_level(int rune, bool isOfferedThere)
    {
        using var game = OnMap();
        int pool = Tables.GetRune(rune)!.loot.ToIntList(';')[0];
        // Enough gold that the shop's refusal can't come from the price.
        Hero.coin = 999;
        Assert.Equal((true, true), (IsOffered(), IsSold()));

        Hero.level = Tables.GetMaxPlayerLevel();
        Assert.Equal((isOfferedThere, isOfferedThere), (IsOffered(), IsSold()));

        bool IsOffered() => RuneManager.Instance.GetConditionRunes(
            Hero.job, pool, RuneManager.WholePool, needCheck: false, needRemoveFromPool: false, null)!.Contains(rune);

        bool IsSold() => new RuneShopPrompt(new GridData { runeShopData = new() { resultRuneId = rune } }).Refusal is null;
    }

    [Fact]
    public void A_runes_buff_is_given_in_every_battle_and_never_kept()
    {
        using var game = OnMap();
        var rune = Tables.GetRuneConfig()!.Values
            .First(static row => row.effect!.StartsWith("Combat;Passive;", System.StringComparison.Ordinal));
        // Put into the list directly and not through EnSock, so the buff can only come from the
        // start of the battle.
        Hero.EquipRunes.Add(rune.ID);

        game.Fight(isWon: true);

        // The third field of Combat;Passive;… is the buff's number. It must be on the battle's
        // hero and not on the stored one, where it would pile up from fight to fight.
        Assert.Contains(
            game.Headless.Battle!.Center.BattleDataPlayer.heroData.combatBuffs,
            buff => buff.buff == rune.effect!.Split(';')[2].ToInt());
        Assert.Empty(Hero.combatBuffs);
    }

    [Fact]
    public void Every_gift_for_the_start_is_given_once_when_the_map_opens()
    {
        // Not OnMap, because the gift has to be set after Begin and before the step that opens the
        // map.
        using var game = new RunGame();
        foreach (int gift in Tables.GetAllInitialRewards().Keys)
        {
            RunRoads.Begin(Job_Type.Warrior, 0);
            Hero.InitialRewardId = gift;
            string before = DataCenter.Serialize(Hero);
            game.Headless.Step();

            Assert.StartsWith("InitialRewardNotice", game.AnswerAll());

            game.Restart();
            game.Headless.Step();
            Assert.Null(game.Top);
            // The gift's number is itself part of the serialized hero. Setting it again makes sure
            // that the difference comes from what was given and not from this field.
            Hero.InitialRewardId = gift;
            Assert.NotEqual(before, DataCenter.Serialize(Hero));
        }
    }
}
