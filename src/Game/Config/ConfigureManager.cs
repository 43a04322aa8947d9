namespace Dusmere.Game;

using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Threading;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>
/// Owns the 41 configuration tables. Workers build them while the loading scene keeps drawing; a look-up that comes
/// earlier takes its table over or waits for it, so callers never need to care.
/// </summary>
public sealed partial class ConfigureManager : Singleton<ConfigureManager>
{
    private const string Folder = "ProtoBufConfigure/";

    private static readonly Lazy<ConfigureManager> Shared = new(LoadShared);

    private readonly Dictionary<string, ConfigTable> tables = [];

    // Every table that was queued or taken over. Lock order: this registry first, then one table's record.
    private readonly Dictionary<string, ThreadingInfo> dicProcessConfig = [];

    private readonly ConcurrentQueue<string> failedFiles = [];

    private volatile bool loaded;
    private bool isStarted;
    private int configureCount;

    /// <summary>Every table is in. Never cleared again.</summary>
    public bool allLoaded => loaded;

    /// <summary>The files that were missing, empty or damaged.</summary>
    public IReadOnlyCollection<string> FailedFiles => failedFiles;

    /// <summary>Gives a table file's bytes by table name, or none. Called from any thread.</summary>
    public Func<string, byte[]?> GetProtoConfigContent { get; set; } = static name => Resources.Current.Bytes(Folder + name);

    /// <summary>
    /// The loading scene's step: starts the loading and leaves the frame to the screen. Ends long before the tables are in.
    /// </summary>
    public IEnumerator<Wait> LoadGameConfigure()
    {
        StartThreads();
        yield return Wait.EndOfFrame;
    }

    /// <summary>Hands the tables to the worker pool. A second start does nothing.</summary>
    public void StartThreads()
    {
        if (isStarted)
        {
            return;
        }

        isStarted = true;
        var queued = new List<ThreadingInfo>();
        lock (dicProcessConfig)
        {
            foreach (var table in tables.Values)
            {
                var info = new ThreadingInfo(table);
                if (dicProcessConfig.TryAdd(table.Name, info))
                {
                    queued.Add(info);
                }
            }
        }

        // The workers start only now: the count must not reach zero while tables are still being added.
        configureCount = queued.Count;
        loaded = queued.Count == 0;
        var workers = GameContext.Current.Get<WorkerPool>();
        foreach (var info in queued)
        {
            workers.Start(() => LoadConfigInThread(info));
        }
    }

    /// <summary>Loads everything before it returns, for programs without a loading screen.</summary>
    public void LoadNow()
    {
        StartThreads();
        SpinWait.SpinUntil(() => allLoaded);
    }

    /// <summary>
    /// Gives the current game the tables that this process has loaded once for all. Rows are never written to, so
    /// simulators and tests can run any number of games side by side on them.
    /// </summary>
    public static void ShareTables() => GameContext.Current.Set(Shared.Value);

    private static ConfigureManager LoadShared()
    {
        using var game = new GameContext();
        using var scope = game.Enter();

        // The output belongs to the program that asks; only a damaged table is worth a line.
        Logger.LogLevel = LogLevel.Error;
        Instance.LoadNow();
        return Instance;
    }

    private void LoadConfigInThread(ThreadingInfo info)
    {
        lock (info)
        {
            if (!info.Cancel)
            {
                if (ParseProtoConfigContent(info.Table, "config file [{0}] read failed!"))
                {
                    Debug.Log(info.Table.Name + " loaded!");
                }

                info.Loaded = true;
            }
        }

        if (Interlocked.Decrement(ref configureCount) == 0)
        {
            loaded = true;
        }
    }

    /// <summary>Whatever a file holds, or if there is none: the failure is told, and start-up goes on with an empty table.</summary>
    private bool ParseProtoConfigContent(ConfigTable table, string whenMissing)
    {
        byte[]? data = null;
        try
        {
            data = GetProtoConfigContent(table.Name);
            if (data is not null)
            {
                table.Index(data);
                if (data.Length == 0)
                {
                    failedFiles.Enqueue(Folder + table.Name);
                }

                return true;
            }

            EngineConsole.Current.LogFormat(LogKind.Error, whenMissing, table.Name);
        }
        catch (Exception failure) when (data is null)
        {
            EngineConsole.Current.LogFormat(
                LogKind.Error, " Load config fail! config name is [{0}]. error info is:  {1}", table.Name, failure.Message);
        }
        catch (Exception failure)
        {
            Debug.LogErrorFormat("[{0}] {1}", table.Name, failure.Message);
        }

        failedFiles.Enqueue(Folder + table.Name);
        return false;
    }

    /// <summary>The first step of every look-up: makes sure that the table is complete.</summary>
    private void BreakConfigLoad<TRow>()
        where TRow : IRow
    {
        if (!loaded && CancelProcessThread(typeof(TRow).Name))
        {
            ParseProtoConfigContent(tables[typeof(TRow).Name], "Load config: {0} == null");
        }
    }

    /// <summary>Claims a table that no worker has begun; waits for one that a worker is parsing.</summary>
    private bool CancelProcessThread(string name)
    {
        lock (dicProcessConfig)
        {
            if (!dicProcessConfig.TryGetValue(name, out var info))
            {
                dicProcessConfig.Add(name, new ThreadingInfo(tables[name]) { Loaded = true });
                return true;
            }

            lock (info)
            {
                if (info.Loaded)
                {
                    return false;
                }

                EngineConsole.Current.LogFormat(LogKind.Log, "{0}", "CancelProcessThread: " + name);
                info.Loaded = true;
                info.Cancel = true;
                return true;
            }
        }
    }

    private void Register<TKey, TRow>(OrderedDictionary<TKey, TRow> target)
        where TKey : notnull
        where TRow : class, IRow<TKey>, new() => Register<TRow>(rows =>
        {
            target.EnsureCapacity(rows.Count);
            foreach (var row in rows)
            {
                target[row.proro_key_1] = row;
            }
        });

    private void Register<TRow>(OrderedDictionary<int, OrderedDictionary<int, TRow>> target)
        where TRow : class, ITwoKeyRow, new() => Register<TRow>(rows =>
        {
            foreach (var row in rows)
            {
                if (!target.TryGetValue(row.proro_key_1, out var inner))
                {
                    target.Add(row.proro_key_1, inner = []);
                }

                inner[row.proro_key_2] = row;
            }
        });

    // The settings object is never replaced: the first row's columns are copied onto it.
    private void Register(DefaultConfigure target) => Register<DefaultConfigure>(rows =>
    {
        if (rows.Count > 0)
        {
            target.Read(new WireReader(Wire.Encode(rows[0])));
        }
    });

    private void Register<TRow>(Action<List<TRow>> index)
        where TRow : class, IRow, new() => tables.Add(
            typeof(TRow).Name,
            new ConfigTable(typeof(TRow).Name, data => index(Decode<TRow>(data))));

    // Unknown fields beside the rows are allowed; a file that holds nothing else is no table.
    private static List<TRow> Decode<TRow>(byte[] data)
        where TRow : class, IRow, new()
    {
        var rows = Wire.Decode<RowList<TRow>>(data).list;
        return rows.Count > 0 || data.Length == 0 ? rows : throw new WireException("the file holds no rows of a table");
    }
}
