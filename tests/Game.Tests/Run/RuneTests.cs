namespace Dusmere.Game.Tests.Run;

using System.Linq;
using Dusmere.ProtoConfig;
using Xunit;
using static RunGame;

public sealed class RuneTests
{
    private const int Id = 777_777;

    /// <summary>CARD is the first card of the deck, SKILL one that the hero lacks.</summary>
    [Theory]
    [InlineData("maxHp;5", "", "life 55/85")]
    [InlineData("addGold;10|maxHp;-5", "", "life 50/75 gold 10")]
    [InlineData("maxAp;1|maxMana;2", "", "action 4 mana 2")]
    [InlineData("AddAttributeByPlayerCardsCount;2;0.5", "", "action 5")]
    [InlineData("AddAttributeByPlayerCardsCount;3;0.5", "", "")]
    [InlineData("AddExpByCardNum;0.5", "", "exp 2")]
    [InlineData("CreatCard;CARD;2", "CardGainNotice", "cards 6")]
    [InlineData("copyCard;1;2", "CopyPickPrompt CardGainNotice CardGainNotice", "cards 6")]
    [InlineData("deleteCard;9", "RemovePickPrompt RemovePickPrompt RemovePickPrompt RemovePickPrompt", "cards 0")]
    [InlineData("upgradeCard;1|addGold;3", "UpgradePickPrompt", "gold 3 upgraded 1")]
    [InlineData("upgradeCardRandom;2", "", "upgraded 2")]
    [InlineData("upgradeCardById;CARD", "", "upgraded 4")]
    [InlineData("UpgradeAllCard", "", "upgraded 4")]
    [InlineData("AddSkill;SKILL", "SkillGainNotice", "skills 1")]
    [InlineData("AddRandomSkill;SKILL;5", "SkillGainNotice", "skills 1")]
    [InlineData("AddElement;2-0-0-1", "ElementsGainNotice", "fire 2")]
    [InlineData("Combat;Passive;1;5", "", "")]
    public void A_rune_does_its_work_and_reports_its_end_once(string effect, string asked, string changes)
    {
        using var game = OnMap();
        int card = Hero.cards[0];
        Hero.cards.Clear();
        Hero.cards.Add(card, 4);
        Hero.skills.Clear();
        (Hero.hp, Hero.maxhp, Hero.coin, Hero.action, Hero.mp, Hero.cardNum) = (50, 80, 0, 3, 0, 5);
        int skill = Tables._allSkills.Values.First(static row => !row.IsMedicine()).id;
        string[] before = Facts();
        int ends = 0;

        var given = new Rune { ID = Id, effect = effect.Replace("CARD", $"{card}").Replace("SKILL", $"{skill}") };
        JobDataRune.EnSock(Run.Job, given, needPop: false, () => ends++);

        Assert.Equal(asked.Length == 0 ? 1 : 0, ends);
        Assert.Equal(asked, game.AnswerAll());
        Assert.Equal(changes, string.Join(' ', Facts().Except(before)));
        Assert.Equal((1, Id), (ends, Hero.EquipRunes[^1]));

        static string[] Facts() =>
        [
            $"life {Hero.hp}/{Hero.maxhp}", $"gold {Hero.coin}", $"action {Hero.action}", $"mana {Hero.mp}",
            $"draw {Hero.cardNum}", $"exp {Hero.exp}", $"cards {Hero.cards.Count}",
            $"upgraded {Hero.cards.Count(static id => Tables.GetNewCard(id)!.preLvCard != 0)}",
            $"skills {Hero.skills.Count}", $"fire {Hero.ElementsNum!.Fire}",
        ];
    }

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

        Assert.Equal((gold, exp, 1), (Hero.coin, Hero.exp, ends));
    }

    [Fact]
    public void A_rune_that_waits_for_a_pick_is_not_in_the_save_by_halves()
    {
        using var game = OnMap();
        int gold = Hero.coin;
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

        Assert.Equal((2, 1), (ends, Hero.EquipRunes.Count(id => id == rune)));
        Assert.DoesNotContain(
            rune,
            RuneManager.Instance.GetConditionRunes(Hero.job, (int)DropLoot.ChestOne, RuneManager.WholePool, false, false, null)!);
    }

    [Fact]
    public void A_runes_buff_is_given_in_every_battle_and_never_kept()
    {
        using var game = OnMap();
        var rune = Tables.GetRuneConfig()!.Values
            .First(static row => row.effect!.StartsWith("Combat;Passive;", System.StringComparison.Ordinal));
        Hero.EquipRunes.Add(rune.ID);

        game.Fight(isWon: true);

        Assert.Contains(
            game.Headless.Battle!.Center.BattleDataPlayer.heroData.combatBuffs,
            buff => buff.buff == rune.effect!.Split(';')[2].ToInt());
        Assert.Empty(Hero.combatBuffs);
    }

    [Fact]
    public void Every_gift_for_the_start_is_given_once_when_the_map_opens()
    {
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
            Hero.InitialRewardId = gift;
            Assert.NotEqual(before, DataCenter.Serialize(Hero));
        }
    }
}
