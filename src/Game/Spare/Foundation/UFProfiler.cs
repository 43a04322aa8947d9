namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Text;
using Dusmere.Engine;

/// <summary>
/// Times nested sections of code by name. When the outermost one ends, a block of comma-separated lines is added to the
/// report file. An instance measures one section until it is disposed.
/// </summary>
public sealed class UFProfiler : IDisposable
{
    private const int IndentWidth = 4;

    private string? key;

    public UFProfiler(string key)
    {
        this.key = key;
        Start(key);
    }

    /// <summary>The report's path. Setting a name starts a new report of that name in the data folder.</summary>
    public static string LogFile
    {
        get => Own.LogFile;
        set
        {
            Own.LogFile = Path.Combine(DataFolder.Current, value);
            Directory.CreateDirectory(DataFolder.Current);
            File.WriteAllText(Own.LogFile, "Name,Time,Calls\r\n");
        }
    }

    private static Report Own => GameContext.Current.Get<Report>();

    public static UIProfilerData Start(string key)
    {
        var report = Own;
        if (!report.Profilers.TryGetValue(key, out var data))
        {
            report.Profilers.Add(key, data = new UIProfilerData(report.Indent));
        }

        data.Start();
        report.Indent++;
        return data;
    }

    public static void End(string key) => End(Own, Own.Profilers.GetValueOrDefault(key));

    public static void End(UIProfilerData? data)
    {
        if (data is not null)
        {
            End(Own, data);
        }
    }

    /// <summary>Adds all sections to the report and forgets them. Without a report file they are only forgotten.</summary>
    public static void Save()
    {
        var lines = new StringBuilder();
        foreach (var (name, data) in Own.Profilers)
        {
            lines.Append(' ', Math.Max(0, data.Indent) * IndentWidth);
            lines.AppendLine(CultureInfo.InvariantCulture, $"{name},{data.Time:f8},{data.Calls}");
        }

        Own.Profilers.Clear();
        if (LogFile.Length > 0)
        {
            File.AppendAllText(LogFile, lines.ToString());
        }
    }

    public static void Reset() => Own.Profilers.Clear();

    public void Dispose()
    {
        if (key is not null)
        {
            End(key);
            key = null;
        }
    }

    private static void End(Report report, UIProfilerData? data)
    {
        report.Indent--;
        data?.End();
        if (report.Indent < 1)
        {
            report.Indent = 0;
            Save();
        }
    }

    /// <summary>What one section took so far.</summary>
    public sealed class UIProfilerData(int indent)
    {
        private float start;

        public float Time { get; private set; }

        public int Calls { get; private set; }

        public int Indent { get; } = indent;

        public void Start()
        {
            Calls++;
            start = SafeTime.realtimeSinceStartup;
        }

        public void End() => Time += SafeTime.realtimeSinceStartup - start;
    }

    private sealed class Report
    {
        public string LogFile { get; set; } = string.Empty;

        public int Indent { get; set; }

        public OrderedDictionary<string, UIProfilerData> Profilers { get; } = [];
    }
}
