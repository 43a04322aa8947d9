/*
 * Plays each random fight twice, first by the rules alone in a HeadlessBattle and then in the real
 * scene, and compares the two courses. Course drives both through the play and endTurn delegates
 * and draws its decisions from a generator with the seed of the fight, so equal states lead to
 * equal plays. On the screen, Compare also checks after each play and each turn that what is shown
 * equals what the rules hold. The rounds and the plays in a turn are capped, so a fight that
 * doesn't end still stops.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

/// <summary>Random heroes with random cards against random monsters, through the real scene.</summary>
public sealed class BattlesOnScreenTests
{
    private const int MostRounds = 12;
    private const int MostPlaysInTurn = 12;

    private static readonly Job_Type[] Jobs =
        [Job_Type.Warrior, Job_Type.Samurai, Job_Type.Paladin, Job_Type.Necromancer, Job_Type.Elementalist, Job_Type.Alchemist];

    private static readonly int Count = Repeats.Of(200, quick: 2);
    private static readonly int OlderCount = Repeats.Of(30, quick: 2);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_screen_equals_the_rules_after_every_turn_and_the_battle_ends_as_it_does_without_a_screen(bool isNewerReplay)
    {
        using var fight = new FightFixture();
        BattleConfig.Instance.isUsingNewBattleAnimSys = isNewerReplay;
        for (int seed = 1; seed <= (isNewerReplay ? Count : OlderCount); seed++)
        {
            // The seed settles the whole fight: job, monster, extra cards and later the plays. A
            // failure can be repeated from its seed alone.
            var random = new SeededRandom(seed);
            int[] monsters = [.. ConfigureManager.Instance.GetAllMonster().Keys];
            int[] cards = [.. ConfigureManager.Instance.newCardConfig.Keys];
            var entry = new SingleFight(Jobs[seed % Jobs.Length], monsters[random.Next(0, monsters.Length)], seed);
            // Drawn once into an array, so that both runs equip the hero with the same ten cards;
            // a lazy query would draw anew.
            int[] more = [.. Enumerable.Range(0, 10).Select(_ => cards[random.Next(0, cards.Length)])];
            void Equip(HeroData hero) => hero.cards.AddRange(more);

            string expected = WithoutScreen(entry, Equip);
            // The speed changes after every six seeds, the number of jobs: seeds 6 to 11 give 1
            // and 12 to 17 give 0, so that over a long run each job meets both speeds.
            Preferences.Current.SetInt(BattleAnimData.key_battleSpeed, seed / Jobs.Length % 2);
            Assert.Equal($"{entry}\n{expected}", $"{entry}\n{OnScreen(fight, entry, Equip)}");
        }
    }

    private static string WithoutScreen(SingleFight entry, Action<HeroData> equip)
    {
        // The scene of the fight before is left first, so that no view of it listens while the
        // battle runs without a screen.
        PopupWindowManager.Instance.HidePopupWindow(true);
        GameLoop.Current.Scenes.LoadNow("EmptyScene");
        var foe = entry.Prepare();
        equip(PlayerData.Instance.heroData!);
        using var battle = new HeadlessBattle(foe);
        // A count of int.MaxValue sets no upper bound; one card is taken then instead of all that
        // are offered.
        battle.Stage.Chooser = (_, offered, count) => [.. offered.Take(count == int.MaxValue ? 1 : count)];
        battle.Start();
        return Course(battle.Center, entry.Seed, battle.Play, battle.EndTurn);
    }

    private static string OnScreen(FightFixture fight, SingleFight entry, Action<HeroData> equip)
    {
        // The table is looked up only after Open, as the scene brings a new one with each fight.
        fight.Open(entry, equip);
        var table = BattleViewManager_Cards.Instance!;
        return Course(
            fight.Battle,
            entry.Seed,
            card =>
            {
                Assert.True(table.PlayCard(card), $"{entry}: {card.LogName()} was refused");
                Compare();
            },
            () =>
            {
                fight.Battle.Events.Raise(new BattleEventPlayerRoundEnd());
                Compare();
            });

        void Compare()
        {
            fight.CatchUp();
            // Once the fight is over, the table is no longer compared with the rules.
            if (!fight.IsOver)
            {
                string when = $"{entry} round {fight.Battle.CurrentRoundNum}";
                Assert.True(
                    fight.StateByTheRules() == fight.StateOnScreen(),
                    $"{when}\nrules  {fight.StateByTheRules()}\nscreen {fight.StateOnScreen()}");
                // Equal pictures aren't enough: a correction means that the table had to be put
                // right without a reported move, so their number must be 0.
                Assert.Equal((when, "", 0), (when, string.Join('\n', table.Differences()), table.Corrections));
            }
        }
    }

    /// <summary>Plays by chance, and tells how each round ended.</summary>
    private static string Course(BattleDataCenter battle, int seed, Action<BattleData_Card> play, Action endTurn)
    {
        var random = new SeededRandom(seed);
        var course = new List<string>();
        bool IsOn() => battle.BattleInfo.state != BattleState.BattleEnd;
        for (int turn = 0; turn < MostRounds && IsOn(); turn++)
        {
            // The playable cards are sought again before each play, because the last one may have
            // changed costs, hands or the state of the battle. An empty list doesn't match the
            // pattern and ends the turn.
            for (int i = 0;
                i < MostPlaysInTurn && IsOn() && battle.BattleDataPlayer.GetHandCardCopy().FindAll(CanBePlayed) is [_, ..] hand;
                i++)
            {
                // The choice is an index, so a different order of the hand is enough to send the
                // two runs apart.
                play(hand[random.Next(0, hand.Count)]);
            }

            if (IsOn())
            {
                endTurn();
            }

            // When the battle has ended, the result takes the place of the round and is the last
            // entry.
            course.Add(IsOn() ? $"{battle.CurrentRoundNum}: {State(battle.BattleDataPlayer)} / {State(battle.BattleDataMonster)}"
                : $"won {battle.Result.isWin} with {battle.BattleDataPlayer.heroData.hp} against {battle.BattleDataMonster.heroData.hp}");
        }

        return string.Join('\n', course);
    }

    private static bool CanBePlayed(BattleData_Card card)
    {
        // Simulate comes first, because the answer is read from the card's Result.
        CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true);
        return card.Result.IsCanPlay();
    }

    /// <summary>
    /// Cards and buffs are listed in the order in which they are held, so a changed order counts as
    /// a difference.
    /// </summary>
    private static string State(BattleData_Role role) =>
        $"{role.heroData.hp} [{string.Join(' ', role.cardHands.Select(card => card.config.id))}] "
        + string.Join(' ', role.buffs.Select(buff => $"{buff.buffID}x{buff.layer}"));
}
