/*
 * Lets each of six jobs fight every monster in the tables with randomly chosen cards. The setup
 * gives the game a preference store in memory, the shared tables and one run whose hero is the
 * template for all fights. Each battle gets fixed seeds and a fresh copy of that hero, then plays
 * cards until it ends or the turn limit is reached. Errors come in through the log event and are
 * checked after each battle, so the failure names the monster.
 */
namespace Dusmere.Game.Tests.Content;

using System;
using System.Collections.Generic;
using Dusmere.Data;
using Dusmere.Difficulty;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Xunit;

/// <summary>Plays the real cards against the real monsters: nothing may get stuck or log an error.</summary>
public sealed class BuiltBattlesTests
{
    /// <summary>
    /// Counted in turns; a battle still open after so many counts as stuck.
    /// </summary>
    private const int LongestBattle = 100;

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(9)]
    [InlineData(10)]
    public void Every_monster_can_be_fought(int job)
    {
        using var game = new TestGame();
        game.Context.Set<IPreferenceStore>(new MemoryPreferenceStore());
        ConfigureManager.ShareTables();
        DiffCultyManager.Instance.Init();
        AccountDataManager.Instance.Init();
        var run = JobDataExtern.CreateJobData((Job_Type)job);
        var errors = new List<string>();
        // Turns off the printed output only; the handler below still collects errors and
        // exceptions, and other kinds of message are ignored.
        EngineConsole.Current.OutputEnabled = false;
        EngineConsole.Current.MessageLogged += (text, stack, kind) =>
        {
            if (kind is LogKind.Error or LogKind.Exception)
            {
                errors.Add(text + stack);
            }
        };

        // Chooses the cards, seeded once for each job. Its sequence runs on from monster to
        // monster, so the choices in one battle depend on the battles before it.
        var random = new Random(job);
        foreach (int monster in ConfigureManager.Instance.GetAllMonster().Keys)
        {
            // Both generators of the game start again from the monster's id, so their numbers
            // don't depend on how many the earlier battles used.
            RandManager.Instance.replaceSysRandom(new SeededRandom(monster));
            GlobalRandom.Current.Seed(monster);
            // A copy for each battle; with the template itself, lost life and other changes would
            // carry over to the next monster.
            PlayerData.Instance.heroData = run._hero!.Clone();
            using var battle = new HeadlessBattle(new BattleFight(monster));
            battle.Start();
            int turns = 0;
            // IsOver is tested first, so a finished battle isn't counted as another turn.
            while (!battle.IsOver && turns++ < LongestBattle)
            {
                // The cards are asked for again after each play, since a play can change the hand
                // and what can be paid for, or end the battle.
                while (!battle.IsOver && battle.GetPlayableCards() is { Count: > 0 } cards)
                {
                    battle.Play(cards[random.Next(cards.Count)]);
                }

                // Also reached when the last card has just ended the battle, so EndTurn must cope
                // with a battle that is over.
                battle.EndTurn();
            }

            Assert.True(battle.IsOver, $"the battle with monster {monster} doesn't end");
            Assert.True(errors.Count == 0, $"monster {monster}: {string.Join('\n', errors)}");
        }
    }
}
