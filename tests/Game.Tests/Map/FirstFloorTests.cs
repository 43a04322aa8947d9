/*
 * Plays the first floor in the running game, by a committed script or by single taps, and checks
 * that the way to the second floor opens. The tests that build a single floor call Settle first,
 * which waits until the map's FindPath is open. A fight then starts from MapFights.Fight or a tap
 * and ends with Win, which comes back to a settled map. Both helpers rest on AnswerUntil, which
 * lets game time pass and answers prompts until a condition holds.
 */
namespace Dusmere.Game.Tests.Map;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Dusmere.QellData;
using Xunit;

public sealed class FirstFloorTests
{
    private static MapGenerator? Scene => MapGenerator.Instance;

    [Fact]
    public void The_committed_script_plays_from_a_fresh_data_folder_to_the_second_floor()
    {
        using var game = new PlayedGame(isNewcomer: true, option: "--prompter", prepare: static () =>
        {
            GlobalRandom.Current.Seed(1);
            Preferences.Current.SetInt(BattleAnimData.key_battleSpeed, 1);
        });

        string[] script = File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "Scripts", "first-floor.txt"));
        // Lines that begin with "shot" become empty instead of being dropped, so the others keep
        // their line positions.
        game.Play(string.Join('\n', script.Select(line => line.StartsWith("shot", StringComparison.Ordinal) ? "" : line)));

        Assert.Equal(2, Scene!.Visit.Floor.level);
    }

    [Fact]
    public void From_the_last_needed_kill_the_way_leads_over_the_boss_and_through_the_door_to_the_next_page()
    {
        using var game = new PlayedGame("EmptyScene");
        new SingleFloor().Enter();
        Settle(game);
        var floor = Scene!.Visit.Floor;
        // One short of the needed count, so the next win is the kill that wakes the boss.
        floor.DungkillMonsterNum = floor.DungkillMonsterNumForView = floor.needKillNum - 1;
        var monster = Scene.Visit.Map.GetAll(GridType.Enemy)[0];

        MapFights.Fight(monster.enermy!.monsterID, monster);
        Win(game);
        Assert.True(Scene.Visit.Boss.IsAwake);

        game.Play("tap BtnChallengeBoss");
        Win(game);
        Assert.True(PlayedGame.Shows("Exit/Door"));

        game.Play("tap BtnNextLevel");
        Settle(game);
        Assert.Equal((2, 1), (Scene.Visit.Floor.level, Scene.Visit.Map.LevelRunes));
    }

    [Fact]
    public void Map_and_fight_leave_nothing_in_memory_when_their_scene_is_over()
    {
        using var game = new PlayedGame("EmptyScene");
        new SingleFloor().Enter();
        Settle(game);
        var scenes = GameLoop.Current.Scenes;
        var parts = new List<(string Name, WeakReference Part)>();
        scenes.Loaded += _ => parts.AddRange(scenes.FindAll<Component>(includeHidden: true)
            .Select(static part => (part.Name, new WeakReference(part))));

        Fight();
        // Copied here because the second fight adds its own parts to the same list; that fight
        // also moves the game on past the scenes of the first.
        var first = parts.ToList();
        Fight();

        GC.Collect();
        Assert.NotEmpty(first);
        // A collected part has a null target, and a part still in use is not destroyed. What fails
        // the test is a part that is destroyed and yet still held by something.
        Assert.Empty(first
            .Where(static kept => kept.Part.Target is Component { IsDestroyed: true })
            .Select(static kept => kept.Name).Distinct());

        void Fight()
        {
            var monster = Scene!.Visit.Map.GetAll(GridType.Enemy)[0];
            MapFights.Fight(monster.enermy!.monsterID, monster);
            Win(game);
        }
    }

    private static void Win(PlayedGame game)
    {
        // The win is forced only after the map scene is gone, the pass cloud has finished and a
        // round has begun.
        AnswerUntil(game, () => Scene is null && !PassCloudManager.Instance.IsPassing && BattleDataCenter.Instance.CurrentRoundNum > 0);
        BattleDataCenter.Instance.ProcessBattleResult(isWin: true);
        Settle(game);
    }

    private static void Settle(PlayedGame game) => AnswerUntil(game, () => Scene?.Get<FindPath>()!.IsOpen == true);

    /// <summary>Gives every window its first answer.</summary>
    private static void AnswerUntil(PlayedGame game, Func<bool> isThere)
    {
        int turns = 0;
        do
        {
            // Gives up after 200 waits of 0.25 and names the scene and window it hangs in, rather
            // than looping forever.
            Assert.True(turns++ < 200, $"Stuck in {GameLoop.Current.Scenes.Active.Name} at {PlayedGame.Windows.GetTopWindow()}.");
            var window = PlayedGame.Windows.GetTopWindow();
            // Window types share no member used here, so the property is looked up by the name
            // Prompt; a window without one, or with a closed prompt, is just waited out.
            if (window?.GetType().GetProperty(nameof(Prompt))?.GetValue(window) is Prompt { IsOpen: true } prompt)
            {
                prompt.Answers.First().Give();
            }

            game.Wait(0.25);
        }
        while (!isThere());
    }
}
