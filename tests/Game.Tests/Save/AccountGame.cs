/*
 * Sets up a TestGame in which account code can run on hand-made table rows. The constructor puts
 * the clock and the store into the context, loads empty tables and fills in settings, five jobs
 * and two chapters. Start then brings up the difficulty and the account from them. Passing the
 * same store to a second instance, after the first is disposed, plays a restart.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using Dusmere.Difficulty;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A game with an account and a handful of table rows, living by a clock that the test sets.</summary>
internal sealed class AccountGame : IDisposable
{
    private readonly TestGame game = new();

    public AccountGame(IPreferenceStore? store = null)
    {
        game.Context.Set<TimeProvider>(Clock);
        game.Context.Set(store);

        // The tables are nearly empty, the last default building is faulty on purpose, and no run has a floor.
        game.Expect("read failed!", "CardConfig number is 0", "默认配置表的营地建筑", "dungeons.Count == 0");
        // Every table comes back without content, so nothing but the rows written below exists.
        // They have to follow LoadNow, which needs defaultConfig in place for the settings.
        Tables.GetProtoConfigContent = _ => null;
        Tables.LoadNow();
        var settings = Tables.defaultConfig;
        settings.OpenDifficultyNum = 4;
        settings.StartUnlockDifficulty = 1;
        settings.MeteorMaxNum = 100;
        settings.BeginStarDust = 50;
        settings.StartResurgenceCoinNum = 2;
        settings.DefaultCampsiteBuildInfo = "0;1;1;0;0|1;0;0;2;10|7;1";
        settings.StarPotionAddition = "1|2|3";
        settings.Diff0PassReward = "1-601;3-602";
        // Job 3 is the only one that starts locked. Its price is 30 and its item is 500 + 3 = 503,
        // which tests of unlocking count on.
        foreach (int job in new[] { 1, 3, 5, 6, 9 })
        {
            Tables.allJobs[job] = new Job { id = job, name = $"job{job}", isLock = job == 3 ? 1 : 0, price = 30, itemID = 500 + job };
            Tables.playerConfig[job] = new PlayerConfig { ID = job, initialHp = 40, cardSlot = "1|2|2", gold = 10 };
        }

        Tables._allChapters[1] = new ChapterConfig { id = 1 };
        Tables._allChapters[2] = new ChapterConfig { id = 2 };
        // Drops the lines written while loading, so that a test sees those of its own steps.
        game.Lines.Clear();
    }

    public static ConfigureManager Tables => ConfigureManager.Instance;

    public static AccountDataManager Account => AccountDataManager.Instance;

    public TestClock Clock { get; } = new();

    public GameContext Context => game.Context;

    public List<string> Lines => game.Lines;

    /// <summary>
    /// Sets the row by its id, so a second call with the same id replaces the first.
    /// </summary>
    public static void AddItemRow(int id, string function, string parameters = "") =>
        Tables._allItems[id] = new ProtoConfig.Item { id = id, function = function, functionParams = parameters };

    /// <summary>
    /// The difficulty is initialised before the account. Returning the instance lets a test create
    /// and start it in one expression.
    /// </summary>
    public AccountGame Start()
    {
        DiffCultyManager.Instance.Init();
        Account.Init();
        return this;
    }

    public void Expect(params ReadOnlySpan<string> parts) => game.Expect(parts);

    public void Dispose() => game.Dispose();
}
