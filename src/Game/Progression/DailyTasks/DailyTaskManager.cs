/*
 * Draws the day's tasks from the config table into the account data, counts play towards them and
 * pays their rewards. Init hooks the broadcasts; each notice ends in CheckProgress, which adds up
 * amounts, in Match, which wants one exact value, or in both, and these finish a task through
 * CompleteTask. TryClaim then lets a complete, unpaid task through to GetReward. A task's state
 * lives in the account's DailyTaskData, where HasComplete and HasGetReward carry it from open to
 * done to paid.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The day's tasks: drawn when the account's day begins, counted while playing, paid when claimed.</summary>
public sealed class DailyTaskManager : Singleton<DailyTaskManager>
{
    private const int RedCard = 1;
    private const int GoldenCard = 6;

    private static AccountData Data => AccountDataManager.Instance.AccountData;

    public void Init()
    {
        Subscribe(DataChangeType.OnDailyTaskWatchAd, "广告播放检测", _ => Count(TaskType.WatchAd));
        // One kill feeds two kinds of task: the first counts kills whatever the monster, the
        // second needs this monster's id as its target.
        Subscribe(DataChangeType.OnDailyTaskKillBoss, "Boss击杀检测", monster =>
        {
            Count(TaskType.KillBossOrderNum);
            Match(TaskType.KillBossOrderId, monster);
        });
        Subscribe(DataChangeType.OnDailyTaskPassDiff, "难度通关检测", difficulty => Match(TaskType.PassDiff, difficulty));
        Subscribe(DataChangeType.OnDailyTaskUseCardType, "打卡检测", color => Count(CardTask(color)));
        Subscribe(DataChangeType.OnDailyTaskCauseDamage, "造成伤害检测", damage => CheckProgress(damage, TaskType.TotalCauseDamage));
        Subscribe(DataChangeType.OnDailyTaskGetShield, "获得护盾检测", shield => CheckProgress(shield, TaskType.TotalGetShield));
    }

    /// <summary>Replaces the day's tasks: one drawn at random, then all that are offered every day. Saves.</summary>
    public void RefreshDailyTask()
    {
        var rows = ConfigureManager.Instance.GetAllDailyTask().Values.ToList();
        Data.DailyTaskData.Clear();
        Data.DailyTaskData.AddRange(rows.Where(row => row.isRandomTask == 0).Select(Begin));
        // FindAll makes a list of its own, so the pop leaves the rows whole. The drawn task goes
        // ahead of the daily ones; a null draw adds none.
        if (rows.FindAll(row => row.isRandomTask != 0).RandomPop() is { } drawn)
        {
            Data.DailyTaskData.Insert(0, Begin(drawn));
        }

        Data.HasWatchedNewTask = 0;
        AccountDataManager.Instance.SaveAccountData();
        RefreshRedPoint();
    }

    /// <summary>
    /// Marks a task done whatever its progress, which stays as it is. An unknown id changes no task
    /// but still raises the red dot event.
    /// </summary>
    public void CompleteTask(int id)
    {
        if (Find(id) is { } task)
        {
            task.HasComplete = 1;
            AccountDataManager.Instance.SaveAccountData();
        }

        RefreshRedPoint();
    }

    /// <summary>The player looks at the day's tasks: they are no news any more.</summary>
    public List<TaskData> ReadTasks()
    {
        Data.HasWatchedNewTask = 1;
        AccountDataManager.Instance.SaveAccountData();
        RefreshRedPoint();
        // Hands out the account's own list, not a copy, so a slip that keeps a task sees its later
        // marks.
        return Data.DailyTaskData;
    }

    /// <summary>Pays a task of the day that is complete and not yet paid; false for any other.</summary>
    public bool TryClaim(int id)
    {
        // Read before GetReward sets the paid mark, so the answer tells whether this very call
        // paid; a second call for the id gets false.
        bool isDue = Find(id) is { HasComplete: not 0, HasGetReward: 0 };
        if (isDue)
        {
            GetReward(id);
        }

        return isDue;
    }

    /// <summary>Pays a task, once; the window offers it for a complete task.</summary>
    public void GetReward(int id)
    {
        // Completion is not tested here: a direct caller must have checked it, as TryClaim does.
        if (Find(id) is { HasGetReward: 0 } task)
        {
            task.HasGetReward = 1;
            Pay(ConfigureManager.Instance.GetDailyTaskById(id));
        }

        AccountDataManager.Instance.SaveAccountData();
        RefreshRedPoint();
    }

    /// <summary>Adds an amount to the open tasks of a kind; progress stops at the target.</summary>
    public void CheckProgress(int add, TaskType checkType)
    {
        foreach (var task in Data.DailyTaskData)
        {
            if (task.HasComplete == 0 && Row(task) is { } row && row.taskType == (int)checkType)
            {
                // The sum is made in long so that a huge amount cannot overflow before the cap.
                // With 90 of 100 done and 30 added, the smaller of 120 and 100 is kept, and the
                // task completes.
                task.Progress = (int)Math.Min((long)task.Progress + add, row.taskValue);
                if (task.Progress >= row.taskValue)
                {
                    // This alters the task but not the list; adding or removing tasks while the
                    // loop runs would make it throw.
                    CompleteTask(task.TaskId);
                }
            }
        }

        AccountDataManager.Instance.SaveAccountSoon();
    }

    private static TaskData Begin(DailyTask row) => new() { TaskId = row.ID };

    private static DailyTask? Row(TaskData task) => ConfigureManager.Instance.GetDailyTaskById(task.TaskId);

    private static TaskData? Find(int id) => Data.DailyTaskData.Find(task => task.TaskId == id);

    /// <summary>
    /// Relies on the card kinds following TotalUseCardRed in the order of the colours: colour 3
    /// gives TotalUseCardRed + 2. Colour 1 and any number outside 2 to 6 count as red.
    /// </summary>
    private static TaskType CardTask(int color) => color is > RedCard and <= GoldenCard
        ? TaskType.TotalUseCardRed + color - RedCard
        : TaskType.TotalUseCardRed;

    private static void Pay(DailyTask? row)
    {
        // A null row or any other reward type pays nothing.
        switch (row?.rewardType)
        {
            case 1:
                AccountDataExtern.AddCommonMeteor(Data, row.rewardNum);
                break;
            case 2:
                AccountDataExtern.AddDarkMeteor(Data, row.rewardNum);
                break;
            case 3:
                AccountDataExtern.AddSkinStamps(Data, row.rewardNum);
                break;
        }
    }

    private static void RefreshRedPoint() => EventCenter.instance.Raise(new CampsiteUiEventRefreshRedPoint());

    private static void Subscribe(DataChangeType notice, string name, Action<int> count) =>
        DataChangeBroadcast.Instance.Subscribe(notice, (_, args) =>
        {
            // Play during a guide does not count towards the tasks.
            if (Guide.GuideManager.Instance.IsGuiding)
            {
                return;
            }

            // The first argument is the amount, id, level or colour, as the notice has it; 0
            // stands in when it is no int.
            count(args is [int amount, ..] ? amount : 0);
            Debug.LogFormat("Check DailyTask : {0}", name);
        });

    private void Count(TaskType type) => CheckProgress(1, type);

    /// <summary>Completes the open tasks of a kind that ask for exactly this.</summary>
    private void Match(TaskType type, int value)
    {
        foreach (var task in Data.DailyTaskData)
        {
            // The value must equal the target, not reach it: clearing level 4 does not complete a
            // task that asks for level 3.
            if (task.HasComplete == 0 && Row(task) is { } row && row.taskType == (int)type && row.taskValue == value)
            {
                task.Progress = value;
                CompleteTask(task.TaskId);
            }
        }

        AccountDataManager.Instance.SaveAccountSoon();
    }
}
