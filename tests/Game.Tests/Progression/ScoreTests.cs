/*
 * Checks the points of a run, the daily tasks and the score window. Points and task progress are
 * raised as events, and the tests read the rank, the stored progress or the sounds being played.
 * Start supplies a started account with a normal run, on which the score and task managers are
 * then initialised.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

public sealed class ScoreTests
{
    [Theory]
    [InlineData(0, 0, ScoreLevelType.C, "#9C68FF")]
    [InlineData(1, 28, ScoreLevelType.C, "#99FFFA")]
    [InlineData(4, 163, ScoreLevelType.B, "#9C68FF")]
    [InlineData(0, 164, ScoreLevelType.A, "#99FFFA")]
    [InlineData(3, 182, ScoreLevelType.S, "#99FFFA")]
    [InlineData(2, 200, ScoreLevelType.SS, "#99FFFA")]
    public void The_rank_leaves_the_difficulty_out(int difficulty, int score, ScoreLevelType rank, string color)
    {
        using var game = Start();
        // The difficulty is set before Init. The rows mix difficulties across the borders, so 163
        // points at difficulty 4 are still B while 164 at difficulty 0 are A.
        PlayerData.Instance.heroData!.difficulty = difficulty;
        NewScoreManager.Instance.Init();
        // The score is put together from events worth four points and events worth one: 163
        // becomes 40 kills and 3 wins within the turn limit.
        for (int i = 0; i < score / 4; i++)
        {
            DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnScoreKillMonster);
        }

        for (int i = 0; i < score % 4; i++)
        {
            DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnScoreLimitTurnNumWin);
        }

        Assert.Equal((rank, color), (NewScoreManager.Instance.GetLvType(), NewScoreManager.Instance.GetLvTypeColor()));
    }

    [Fact]
    public void Tasks_count_what_they_name_and_stop_at_their_target()
    {
        using var game = Start();
        PutTask(1, TaskType.TotalCauseDamage, 100);
        PutTask(2, TaskType.KillBossOrderId, 1005);
        PutTask(3, TaskType.TotalUseCardBlack, 2);
        var tasks = DailyTaskManager.Instance;
        tasks.Init();
        tasks.RefreshDailyTask();

        // 60 and 70 make 130, but progress stops at the target of 100. Boss 1004 is not the one
        // asked for, and of the card types 5 and 1 only one counts as black.
        Raise(DataChangeType.OnDailyTaskCauseDamage, 60, 70);
        Raise(DataChangeType.OnDailyTaskKillBoss, 1004);
        Raise(DataChangeType.OnDailyTaskUseCardType, 5, 1);
        Assert.Equal([(100, 1), (0, 0), (1, 0)], State());

        Raise(DataChangeType.OnDailyTaskKillBoss, 1005);
        // The reward of 4 is claimed twice and must be paid once.
        tasks.GetReward(2);
        tasks.GetReward(2);
        Assert.Equal([(100, 1), (1005, 1), (1, 0)], State());
        Assert.Equal(4, AccountGame.Account.AccountData.DarkMeteor);

        static (int, int)[] State() => [.. AccountGame.Account.AccountData.DailyTaskData.Select(task => (task.Progress, task.HasComplete))];
    }

    [Fact]
    public void A_part_without_points_gets_no_line_but_its_sound()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        WindowSamples.Find("UIScorePanel")!.Open();
        // The score is emptied after the window has opened but before time passes, so its parts
        // appear without points. The sound must still play.
        PlayerData.Instance.Hero.scoreData = new NewScoreData();
        PlayerData.Instance.Hero.EquipRunes.Clear();
        Assert.Equal(0, NewScoreManager.Instance.GetTotalScore());

        game.Wait(1.1);

        Assert.Contains(Audio.Current.Playing, static sound => sound.Name.EndsWith("ScorePanel01", StringComparison.Ordinal));
    }

    private static AccountGame Start()
    {
        var game = new AccountGame().Start();
        PlayerData.Instance.SetNormalData();
        return game;
    }

    /// <summary>
    /// Sends one event for each value, so that 60 and 70 arrive as two blows and not as one event
    /// with two arguments.
    /// </summary>
    private static void Raise(DataChangeType type, params int[] values)
    {
        foreach (int value in values)
        {
            DataChangeBroadcast.Instance.RaiseEvent(type, value);
        }
    }

    private static void PutTask(int id, TaskType type, int value) => AccountGame.Tables._allDailyTasks[id] =
        new DailyTask { ID = id, taskType = (int)type, taskValue = value, rewardType = 2, rewardNum = 4 };
}
