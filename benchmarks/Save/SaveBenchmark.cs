/*
 * Measures in two processes. The first builds an account with its runs in a temporary folder and
 * times the saving in Play; the second, started with the word load and the file, times reading it
 * back in Load. Begin gives both a game with its tables loaded and its logs off, before any clock
 * starts. The file has to be written before the second process begins, and the folder is deleted
 * last, even after a failure.
 */
namespace Dusmere.Benchmarks.Save;

using System;
using System.Diagnostics;
using System.IO;
using Dusmere.Difficulty;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>How long saving a run takes, how long the write to the disk, and how long loading at a cold start.</summary>
internal static class SaveBenchmark
{
    private const int Saves = 200;
    private const int Runs = 10;

    /// <summary>Loading is measured by a program started for it alone: <c>save load FILE</c>.</summary>
    public static void Run(string[] arguments)
    {
        // Other words, or none, lead to the full measurement below.
        if (arguments is ["load", var stored])
        {
            Load(stored);
            return;
        }

        string folder = Directory.CreateTempSubdirectory("save-benchmark").FullName;
        try
        {
            string file = Path.Combine(folder, "preferences");
            Play(file);
            FreshProcess.Run("save", "load", file);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static void Play(string file)
    {
        using var game = Begin(file);
        using var scope = game.Enter();
        DiffCultyManager.Instance.Init();
        var account = AccountDataManager.Instance;
        account.Init();

        // From the first frame on, the store writes in the background: that is measured by itself.
        Preferences.Current.Tick();
        account.TestUnlockAllBook();
        AchievementManager.Instance.Init();
        account.AccountData.itemHistory.AddRange(ConfigureManager.Instance.GetItems().Keys);
        account.SaveAccountData();
        foreach (var job in account.roles.Values)
        {
            Fill(job);
            JobDataIO.Save(job, GameMode.NormalMode);
            JobDataIO.SaveMapStart(job);
            JobDataIO.SaveBeforeBattle(job);
        }

        Preferences.Current.Save();
        var run = account.CurrentJob!;
        Print($"saving a run with its map, {Size(JobDataIO.GetSaveKey(run, GameMode.NormalMode))}", 5, Saves, () =>
        {
            // Gives each save changed data to store. The action runs 201 times, the first of them
            // untimed.
            run._hero!.hp++;
            JobDataIO.Save(run, GameMode.NormalMode);
        });
        Print($"saving an account with full books, {Size(PrefKeyCenter.KeyAccount)}", null, Saves, () => account.AddSkinStamps(1));
        Print($"writing all to the disk, {new FileInfo(file).Length / 1024} KB", null, 20, () =>
        {
            // Changes a value, so that no two writes hold the same data.
            Preferences.Current.SetInt("benchmark", Preferences.Current.GetInt("benchmark") + 1);
            Preferences.Current.Save();
        });
    }

    /// <summary>
    /// Length counts characters, and the division drops the rest: 2047 characters show as 1 KB.
    /// </summary>
    private static string Size(string key) => $"{Preferences.Current.GetString(key).Length / 1024} KB";

    private static void Load(string file)
    {
        // No store yet: the one for the file is made after the clock has started, so that its cost
        // counts as loading, while the tables read in Begin do not count.
        using var game = Begin(null);
        using var scope = game.Enter();
        DiffCultyManager.Instance.Init();
        long start = Stopwatch.GetTimestamp();
        // Processor time adds up the work of all threads, so it can exceed the elapsed time.
        var used = Environment.CpuUsage.TotalTime;
        game.Set<IPreferenceStore>(new FilePreferenceStore(file));
        AccountDataManager.Instance.Init();
        Print($"loading the account and {AccountDataManager.Instance.roles.Count} runs", Stopwatch.GetElapsedTime(start), 50);
        Print("  processor time of it", Environment.CpuUsage.TotalTime - used, null);
    }

    private static GameContext Begin(string? file)
    {
        var game = new GameContext();
        // This scope ends on return, so callers enter the game again themselves.
        using var scope = game.Enter();
        Logger.Enable = false;
        EngineConsole.Current.OutputEnabled = false;
        ConfigureManager.Instance.LoadNow();

        // The game has fewer heroes than the records have room for; the others borrow the warrior's rows.
        var tables = ConfigureManager.Instance;
        for (int job = 1; job <= Runs; job++)
        {
            // TryAdd leaves present rows as they are and fills just the gaps among the numbers 1
            // to 10.
            tables.allJobs.TryAdd(job, new Job { id = job });
            tables.playerConfig.TryAdd(job, tables.playerConfig[(int)Job_Type.Warrior]);
        }

        game.Set<IPreferenceStore>(file is null ? null : new FilePreferenceStore(file));
        return game;
    }

    /// <summary>A floor of 8 by 13 cells, each with something on it.</summary>
    private static void Fill(JobData job)
    {
        var map = new Mapdata { width = 8, height = 13 };
        for (int x = 0; x < map.width; x++)
        {
            var column = new row();
            for (int y = 0; y < map.height; y++)
            {
                // The type says chest, yet each cell also carries a monster and a shop. With six
                // entries in the chest and six in the shop, the 104 cells hold 624 of each, which
                // gives the saved map its size.
                var cell = new GridData
                {
                    x = x,
                    y = y,
                    gridType = GridType.Chest,
                    chest = new GridData.Chest(),
                    enermy = new GridData.Enermy { monsterID = 1000 + y, health = 40 },
                    shop = new GridData.CardShop(),
                };
                for (int i = 0; i < 6; i++)
                {
                    cell.chest.contents.Add(new GridData.ChestContent { id = i });
                    cell.shop.cards.Add(new ShopData { func = 68, ShopID = 100 + i });
                }

                column.datas.Add(cell);
            }

            map.allGrids.Add(column);
        }

        // The job must have a chapter already. Its map is replaced, while the dungeons of levels 1
        // to 4 are added to those it has.
        job._chapters[0].mapData = map;
        for (int i = 0; i < 4; i++)
        {
            job._chapters[0].dungeons.Add(new Dungeon { level = i + 1 });
        }
    }

    private static void Print(string what, double? limit, int times, Action action)
    {
        // One untimed call first, so that compiling and other first-time work stay out of the
        // mean.
        action();
        long start = Stopwatch.GetTimestamp();
        for (int i = 0; i < times; i++)
        {
            action();
        }

        // The mean of the timed calls: 200 saves in 300 ms print as 1.5 ms.
        Print(what, Stopwatch.GetElapsedTime(start) / times, limit);
    }

    private static void Print(string what, TimeSpan time, double? limit) =>
        Console.WriteLine($"{what,-48} {time.TotalMilliseconds,8:0.000} ms{(limit is { } most ? $" (at most {most})" : "")}");
}
