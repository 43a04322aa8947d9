/*
 * Follows the paladin's talents from the account into a run and on into a battle. Seventeen
 * talents are bought first, then a run is begun and its hero compared with the config row, and at
 * last a battle is started to look at the first turn. The order matters, since each stage takes
 * its numbers from the one before: bonuses have to be in the job before RunRoads.Begin.
 */
namespace Dusmere.Game.Tests.Content;

using System.Linq;
using Dusmere.Data;
using Dusmere.Game.Tests.Run;
using Dusmere.ProtoConfig;
using Xunit;

public sealed class PaladinTalentsTests
{
    [Fact]
    public void His_talents_wake_the_alchemist_and_reach_the_deck_and_the_first_turn()
    {
        using var game = new RunGame();
        var account = AccountDataManager.Instance;
        var job = account.GetJob(Job_Type.Paladin)!;
        (job.isUnlock, job.HoldMeteorNum, account.AccountData.DarkMeteor) = (1, 200, 6);
        // The ids are 501 to 517, bought in ascending order; each purchase has to succeed.
        Assert.All(Enumerable.Range(501, 17), id => Assert.True(JobDataExtern.UnlockTalent(job, id)));
        // Of the 200 meteors 199 are spent, so a changed talent price shows up here.
        Assert.Equal((0, 1), (job.HoldMeteorNum, account.GetJob(Job_Type.Alchemist)!.isUnlock));

        // With as many draws as gifts, the morning prayer brings them all.
        job.increment!.randomBuffNum = job.increment.randomBuffPool.Count;
        RunRoads.Begin(Job_Type.Paladin, 0, GameMode.NormalMode);
        game.Headless.Step();
        game.AnswerAll();
        var hero = RunGame.Hero;
        var row = RunGame.Tables.GetPlayerConfig(hero.job)!;
        Assert.Equal((row.initialHp + 13, row.gold, row.initialMp + 3), (hero.maxhp, hero.coin, hero.mp));
        // Distinct and Order make this a check of which cards he has, not of how many or in what
        // order.
        Assert.Equal([30001, 30003, 30129, 30131], hero.cards.Distinct().Order());

        using var battle = new HeadlessBattle(new BattleFight(1101));
        battle.Start();
        var paladin = battle.Center.BattleDataPlayer;

        // The rune that he takes along may add to one of them.
        Assert.All([307, 308, 309, 311], virtue => Assert.InRange(paladin.getBuffLayer(virtue), 1, 2));
        // The battle's action is compared with the run hero's own value, so the extra 1 must come
        // from the start of the battle.
        Assert.Equal((6, hero.action + 1), (paladin.GetShieldLayer(), paladin.Action));
    }
}
