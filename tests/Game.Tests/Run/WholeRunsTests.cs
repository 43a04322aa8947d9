/*
 * Drives complete runs without a screen and checks that they end, repeat exactly and survive being
 * closed. RunGame supplies the seeded game and RunRoads.Begin starts the run; Headless then goes
 * on by Play, to the end, or by Step, one step at a time. Holdings and Offer turn the current
 * state into text, and the tests for repetition and closing compare those texts. Invincible
 * replaces the random player where a run has to reach its end.
 */
namespace Dusmere.Game.Tests.Run;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

using static RunGame;

public sealed class WholeRunsTests
{
    private static readonly Job_Type[] Heroes =
        [Job_Type.Warrior, Job_Type.Necromancer, Job_Type.Elementalist, Job_Type.Samurai, Job_Type.Paladin, Job_Type.Alchemist];

    public static TheoryData<GameMode, int> Tales => new()
    {
        { GameMode.NormalMode, 0 }, { GameMode.NormalMode, 1 }, { GameMode.NormalMode, 2 }, { GameMode.NormalMode, 3 },
        { GameMode.ChallengeMode, 0 }, { GameMode.FlipMode, 0 },
    };

    [Theory]
    [MemberData(nameof(Tales))]
    public void A_hero_who_wins_every_fight_clears_the_chapter_whatever_else_he_does(GameMode mode, int difficulty)
    {
        // The seed feeds both the game and the player, and it is named in the failure message so
        // that a failing run can be played again.
        for (int seed = 0; seed < Repeats.Of(20); seed++)
        {
            using var game = new RunGame(seed, new Invincible(seed));
            RunRoads.Begin(Job_Type.Warrior, difficulty, mode);

            game.Headless.Play();

            Assert.True(game.Headless.IsCleared, $"seed {seed}");
            // Clearing must count the chapter once and also bring the game back to the normal
            // mode, whichever mode the run was played in.
            Assert.Equal(
                (1, GameMode.NormalMode),
                (AccountDataManager.Instance.AccountData.passAllChapterNum, DataCenter.Instance.NowGameMode));
        }
    }

    [Theory]
    [MemberData(nameof(Tales))]
    public void A_player_who_does_anything_comes_home_in_the_end(GameMode mode, int difficulty)
    {
        for (int seed = 0; seed < Repeats.Of(60); seed++)
        {
            using var game = new RunGame(seed);
            RunRoads.Begin(Job_Type.Warrior, difficulty, mode);

            game.Headless.Play();

            // The random player may win or fall. Either way no run may be left that could be
            // continued.
            Assert.False(RunRoads.CanContinue(Run.Job), $"seed {seed}");
        }
    }

    [Fact]
    public void The_same_seed_and_the_same_answers_give_the_same_run()
    {
        Assert.Equal(Story(7), Story(7));
        Assert.NotEqual(Story(7), Story(8));

        static List<string> Story(int seed)
        {
            // The player's seed stays at 1, so the two stories that differ do so through the
            // game's seed alone.
            using var game = new RunGame(seed, new Invincible(1));
            RunRoads.Begin(Job_Type.Warrior, 0);
            var story = new List<string>();
            while (game.Headless.Step())
            {
                story.Add(Holdings() + Offer(game.Top));
            }

            return story;
        }
    }

    /// <summary>
    /// Whatever is open when the game is closed: started again, it stands where it has stood before, with the same things
    /// in the hero's hands, on the map and on offer. Goods without their price, or an offer whose reward is already held,
    /// would be a state that the run has never been in.
    /// </summary>
    [Theory]
    [MemberData(nameof(Tales))]
    public void Closed_at_any_moment_a_run_goes_on_from_a_state_that_it_has_been_in(GameMode mode, int difficulty)
    {
        // CUT_RUNS replaces the usual number of seeds, for a longer or shorter search; text that
        // is not a whole number makes int.Parse throw.
        int runs = Environment.GetEnvironmentVariable("CUT_RUNS") is { } asked ? int.Parse(asked, null) : Repeats.Of(20);
        for (int seed = 0; seed < runs; seed++)
        {
            // Even seeds win every battle at once. Odd seeds allow for one played turn, so that
            // closings can also fall into a battle under way.
            using var game = new RunGame(seed, new Invincible(seed, firstTurnsPlayed: seed % 2));
            // Adding the difficulty shifts the heroes between the cases: seed 5 at difficulty 2
            // gives 7 % 6 = 1, the Necromancer.
            RunRoads.Begin(Heroes[(seed + difficulty) % Heroes.Length], difficulty, mode);
            // A separate source of chance decides when to close, so these draws do not use up any
            // of the game's own.
            var chance = new SeededRandom(seed);
            var seen = new HashSet<string>();
            while (game.Headless.Step())
            {
                Note();
                // With no prompt, map, battle or next step waiting, nothing is left that could
                // finish a grant, so saves may no longer be held back.
                Assert.False(
                    RunSave.IsHolding && game is { Top: null, Headless.Stage: { NextMap: null, NextBattle: null }, Headless.Battle: null },
                    $"seed {seed}: a grant has not ended");
                // The draw is from a range of 40 with nothing open and of 8 with a prompt open, so
                // closings fall more often on the prompts, where an offer could be lost or given
                // twice.
                if (game.Headless is { IsCleared: false, Stage.IsHome: false } && chance.Next(0, game.Top is null ? 40 : 8) == 0)
                {
                    // The preferences are copied at the moment of closing. The old game then plays
                    // on, and what it saves from here must not reach the restarted one.
                    var stored = new MemoryPreferenceStore();
                    stored.ReplaceAll(Preferences.Current);
                    string closedAt = Holdings() + Offer(game.Top);
                    // The old game goes on to its next decision first, and each state on the way
                    // is noted. The restarted game may land on any of them, so without this a
                    // correct restart could look like an unknown state.
                    GoOnToADecision(() => seen.UnionWith([Holdings(), Holdings() + Offer(game.Top), Holdings() + Unseen(game.Top)]));
                    game.Restart(stored);
                    GoOnToADecision(static () => { });
                    Assert.True(
                        seen.Overlaps([Holdings() + Offer(game.Top), Holdings() + Unseen(game.Top)]),
                        $"seed {seed}: closed at\n{closedAt}\nwent on at\n{Holdings()}{Offer(game.Top)}");
                }
            }

            Assert.True(game.Headless.IsCleared, $"seed {seed}");

            void Note() => seen.UnionWith([Holdings(), Holdings() + Offer(game.Top)]);

            // Steps through whatever offers no choice: notices, a waiting map or battle, and a
            // battle that is over. It stops where a player has to decide, so both games are
            // compared at a like point.
            void GoOnToADecision(Action afterEachStep)
            {
                while (game.Top is Notice
                    || (game.Top is null && game.Headless
                        is { Stage.NextMap: not null } or { Stage.NextBattle: not null } or { Battle.IsOver: true }))
                {
                    game.Headless.Step();
                    afterEachStep();
                }
            }
        }
    }

    /// <summary>
    /// Builds the comparable text of a run. Ground and wall cells are left out, and the four
    /// elements go in as one sum, so a mere exchange between elements would not show.
    /// </summary>
    private static string Holdings()
    {
        var hero = Hero;
        var cells = Run.CurrentMap?.Cells().Where(static cell => cell.gridType is not (GridType.Ground or GridType.Wall)) ?? [];
        return $"floor {Run.currentDung?.level} kills {Run.currentDung?.DungkillMonsterNum} life {hero.hp}/{hero.maxhp}"
            + $" gold {hero.coin} level {hero.level}+{hero.exp}"
            + $" psionic {hero.psionicNum} meteors {hero.MeteorNum}"
            + $" elements {hero.ElementsNum!.Fire + hero.ElementsNum.Ice + hero.ElementsNum.Electrical + hero.ElementsNum.Dark}"
            + $" cards {string.Join(',', hero.cards)} runes {string.Join(',', hero.EquipRunes)}"
            + $" skills {string.Join(',', hero.skills.Select(static skill => skill.id))}"
            + $" map {string.Concat(cells.Select(static cell => $"{cell.x},{cell.y}:{(int)cell.gridType} "))}";
    }

    private static string Offer(Prompt? prompt) => prompt is null ? "" : $"| {prompt.GetType().Name} {string.Join(',', prompt.Answers)}";

    // A level's choices are drawn when they are first shown; those that nobody had seen yet may come out differently.
    private static string Unseen(Prompt? prompt) => prompt is LevelUpPrompt ? "| a level" : Offer(prompt);

    /// <summary>Wins each battle at once, or after some turns while he can bear them, and does anything at all outside.</summary>
    private sealed class Invincible(int seed, int firstTurnsPlayed = 0) : RandomRunPlayer(seed)
    {
        private const int SafeLife = 70;

        public override void PlayTurn(HeadlessBattle battle)
        {
            // A turn is really played only while the round is within the limit and life is at
            // least SafeLife. With a limit of 1, round 1 at 70 life is played; at 69 life, or in
            // round 2, the battle is won on the spot.
            if (battle.Center.CurrentRoundNum <= firstTurnsPlayed && battle.Center.BattleDataPlayer.heroData.hp >= SafeLife)
            {
                base.PlayTurn(battle);
            }
            else
            {
                battle.Center.ProcessBattleResult(isWin: true);
            }
        }
    }
}
