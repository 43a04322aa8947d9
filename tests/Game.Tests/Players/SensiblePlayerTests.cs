/*
 * Tests the players that think ahead, in battle and on the map. AtEveryMove plays battles with
 * random moves in an Arena and, through the wrapper Checked, hands the live battle to a check
 * before each move of the early rounds. The checks ask whether a rehearsal leaves traces and
 * whether a move depends on things the player cannot know. The other tests compare results: life
 * lost with and without thinking, and the moves made on a drawn map.
 */
namespace Dusmere.Game.Tests.Players;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game.Tests.Map;
using Dusmere.Game.Tests.Run;
using Dusmere.QellData;
using Dusmere.Simulator;
using Xunit;

public sealed class SensiblePlayerTests
{
    private static readonly int[] Monsters = [.. Catalogue.Monsters().Select(row => row.ID)];

    public static TheoryData<int> Heroes => [1, 3, 5, 6, 9, 10];

    [Theory]
    [MemberData(nameof(Heroes))]
    public void Thinking_leaves_nothing_behind_and_nobody_hears_it(int job) => AtEveryMove(job, (battle, seed) =>
    {
        int heard = 0;
        // Taken before the rehearsal and compared after its disposal, so whatever the rehearsed
        // turns changed must have been undone by then.
        var watch = new PreviewWatch.Change();
        // Listens during the rehearsal, since the cards it creates must not be announced to the
        // real game.
        EventCenter.instance.AddListener<BattleEventCreateCard>(Hear);
        using (var rehearsal = new Rehearsal(battle, new SensibleFighter(seed), seed))
        {
            for (int turn = 0; turn < 3; turn++)
            {
                rehearsal.PlayInOrder(rehearsal.Hero);
                rehearsal.EndTurn();
            }
        }

        EventCenter.instance.RemoveListener<BattleEventCreateCard>(Hear);
        Assert.Equal((null, 0), (watch.Find(), heard));

        void Hear(BattleEventCreateCard e) => heard++;
    });

    [Theory]
    [MemberData(nameof(Heroes))]
    public void Neither_the_order_of_the_decks_nor_the_chance_to_come_changes_a_move(int job) => AtEveryMove(job, (battle, seed) =>
    {
        var move = new SensibleFighter(seed).NextMove(battle);
        // Inverts both decks and reseeds both sources of chance. A fighter with the same seed must
        // still choose the same move, which he could not if he had looked at the coming cards or
        // draws. Nothing is put back, so the battle goes on in this state.
        battle.BattleDataPlayer.InvertDeck();
        battle.BattleDataMonster.InvertDeck();
        RandManager.Instance.replaceSysRandom(new SeededRandom(~seed));
        GlobalRandom.Current.Seed(~seed);

        Assert.Equal(move, new SensibleFighter(seed).NextMove(battle));
    });

    [Theory]
    [MemberData(nameof(Heroes))]
    public void Thinking_saves_life_with_every_hero(int job)
    {
        int[] first = [.. Catalogue.Monsters().Where(row => row is { type: 0, level: <= 4 }).Select(row => row.ID)];

        // Thinking may at worst lose as much life as not thinking; an equal result passes.
        Assert.InRange(LifeLost(isSensible: true), double.MinValue, LifeLost(isSensible: false));

        double LifeLost(bool isSensible) => BattleRunner.Run(
            new Options { Job = job, Count = 18, IsSensible = isSensible },
            (arena, number) => arena.Play(first[number % first.Length], number)).LifeLost;
    }

    [Theory]
    [InlineData(GridType.HealthPool)]
    [InlineData(GridType.AttributeShop)]
    public void A_bleeding_hero_asks_once_where_he_can_have_nothing(GridType kind)
    {
        using var game = RunGame.OnMap();
        var hero = RunGame.Hero;
        // The hero at (0, 1) has a place at each end of his row and one monster at (1, 4). With no
        // gold and one life lost per step, a return to a place that gave him nothing would only
        // cost him.
        var visit = Drawn.Open(".@....|....M.");
        foreach (var cell in new[] { visit.Map.At(0, 0)!, visit.Map.At(0, 5)! })
        {
            (cell.gridType, cell.lab) = (kind, new());
        }

        (hero.coin, hero.hp, hero.maxhp, hero.bleedSteps, hero.bleedInterval) = (0, 40, 80, 1000, 1);
        var player = new SensibleRunPlayer(seed: 1);
        string moves = "";
        while (game.Headless.Stage.NextBattle is null)
        {
            var move = player.Move(visit);
            moves += move.Verb + " ";
            move.Give();
            game.AnswerAll(player.Choose);
        }

        // Each place is tried once, and then he fights; a third "Use" would show that he had not
        // learned from the refusal.
        Assert.Equal("Use Use Fight ", moves);
    }

    // Some battles with any of the hero's cards, played at random.
    private static void AtEveryMove(int job, Action<BattleDataCenter, int> check)
    {
        int[] cards = [.. Catalogue.OfferedCards(job).Select(row => row.id)];
        // The environment variable REHEARSED_BATTLES asks for a longer run; without it there are
        // two battles.
        int battles = Environment.GetEnvironmentVariable("REHEARSED_BATTLES") is { } asked ? int.Parse(asked, null) : 2;
        using var arena = new Arena(new Options { Job = job });
        for (int number = 0; number < battles; number++)
        {
            // A hero without offered cards gets none, because GetItems throws on an empty choice.
            // The battle number as seed makes the same twelve cards come again.
            int[] more = cards.Length == 0 ? [] : new Random(number).GetItems(cards, 12);
            // Steps of seven spread few battles over the list, and the job shifts the start: job 3
            // begins at index 3 and goes on to 10, wrapping at the end.
            arena.Play(Monsters[((7 * number) + job) % Monsters.Length], number, more, new Checked(check, number));
        }

        // An exception that the arena only noted in its report must fail the test as well.
        Assert.DoesNotContain(arena.Report.ErrorTexts, text => text.Contains("Exception"));
    }

    private sealed class Checked(Action<BattleDataCenter, int> check, int seed) : IBattlePlayer
    {
        private readonly RandomRunPlayer player = new(seed);

        public BattleMove? NextMove(BattleDataCenter battle)
        {
            // Only the first four rounds are checked; later moves go straight to the random
            // player, who decides every move in any case.
            if (battle.CurrentRoundNum <= 4)
            {
                check(battle, seed);
            }

            return player.NextMove(battle);
        }

        public IReadOnlyCollection<BattleData_Card> ChooseCards(
            StrikeCommandSelectCardBreakFlow choice, IReadOnlyList<BattleData_Card> offered, int count) =>
            player.ChooseCards(choice, offered, count);
    }
}
