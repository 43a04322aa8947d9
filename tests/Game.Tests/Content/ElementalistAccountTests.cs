/*
 * Follows one job from the camp into a run: talents and first clears are booked on the account,
 * and the hero, a battle or the pool of cards and forms is compared with what they should give.
 * Each test holds a RunGame while it works with the shared managers. In the talent test, whatever
 * changes the account comes before RunRoads.Begin, so that the new run can take it up.
 */
namespace Dusmere.Game.Tests.Content;

using System.Linq;
using Dusmere.Data;
using Dusmere.Game.Tests.Run;
using Dusmere.ProtoConfig;
using Xunit;

/// <summary>What the elementalist earns in the camp reaches her runs.</summary>
public sealed class ElementalistAccountTests
{
    [Fact]
    public void Her_talents_reach_the_deck_the_palette_and_the_first_turn()
    {
        using var game = new RunGame();
        var account = AccountDataManager.Instance;
        var job = account.GetJob(Job_Type.Elementalist)!;
        (job.isUnlock, job.HoldMeteorNum, account.AccountData.DarkMeteor) = (1, 200, 6);
        // Talents 901 to 916 are unlocked in rising order, and each must succeed. Together they
        // use up the 200 set above, which is why HoldMeteorNum is expected to be 0 below.
        Assert.All(Enumerable.Range(901, 16), id => Assert.True(JobDataExtern.UnlockTalent(job, id)));

        // With as many draws as kinds of weather, they all come at once.
        job.increment!.randomBuffNum = job.increment.randomBuffPool.Count;
        RunRoads.Begin(Job_Type.Elementalist, 0, GameMode.NormalMode);
        var hero = RunGame.Hero;
        // Counted before the game steps on, so it shows what the run begins with.
        int elements = Infusion.Total(hero.ElementsNum!);
        game.Headless.Step();
        game.AnswerAll();
        var row = RunGame.Tables.GetPlayerConfig(hero.job)!;
        Assert.Equal((0, 3, row.initialHp + 11, row.gold), (job.HoldMeteorNum, elements, hero.maxhp, hero.coin));
        Assert.Equal([20001, 20003, 20129, 20131, 20750, 20760], hero.cards.Distinct().Order());

        // Mana: one from the cistern, one from her apron, two from the rain.
        using var battle = new HeadlessBattle(new BattleFight(1101));
        battle.Start();
        var (player, monster) = (battle.Center.BattleDataPlayer, battle.Center.BattleDataMonster);
        Assert.Equal(
            (row.initialMp + 4, 2),
            (player.MpAll, player.cardHands.Count(static card => card.config.name == "card_elementalist_crackle")));
        Assert.Equal((3, 3), (monster.getBuffLayer(2005), monster.getBuffLayer(900010)));
    }

    [Fact]
    public void Three_first_clears_open_six_cards_and_all_thirty_forms()
    {
        using var game = new RunGame();
        var job = AccountDataManager.Instance.GetJob(Job_Type.Elementalist)!;
        job.isUnlock = 1;
        RunRoads.Begin(Job_Type.Elementalist, 0, GameMode.NormalMode);
        Assert.Equal((22, 0), Opened());

        foreach (int level in Enumerable.Range(0, 3))
        {
            job.PassDiffuculty.Add(level);
            Difficulty.DiffCultyManager.Instance.GetDiffReward(job, level);
        }

        Assert.Equal((30, 6), Opened());

        // Forms are counted over all arcane cards. Cards count if their id lies from 20001 to
        // 20999, they have no lower level, LootByItemID isn't "-1" and they can drop at this
        // moment.
        static (int Forms, int Cards) Opened() => (
            CardManager.Instance.GetAllConfigArcaneCard().SelectMany(ElementPrompt.FormsOf).Count(),
            RunGame.Tables.GetAllCard()!.Values.Count(static card =>
                card is { id: > 20000 and < 21000, preLvCard: 0, LootByItemID: not "-1" } && CardExtern.IsCanDrop(card, false)));
    }
}
