/*
 * Formats messages and sends them to the game's Debug or the process's console, and to a log file
 * while saving is on. The public Log methods add time and tag, then meet in Write, which applies
 * the switches, calls Output and, if wanted, Save. Settings and the open file live in a State
 * object taken from the current GameContext. The first saved line opens the file, so LogFileDir
 * and UseGameEngine must be set before that to affect where it lies.
 */
namespace Dusmere.Custom.Log;

using System;
using System.Globalization;
using System.IO;
using Dusmere.Engine;
using Debug = Dusmere.Game.Debug;

/// <summary>A logger of its own, with tags and times, and on demand with a file of its own. Its switches are public fields.</summary>
public static class Debuger
{
    /// <summary>
    /// Returns a reference to the field, so callers assign to it like a field of this class. State
    /// must keep these as fields, since an auto-property can't be returned by reference.
    /// </summary>
    public static ref bool EnableLog => ref Own.EnableLog;

    /// <summary>Puts the time before each message.</summary>
    public static ref bool EnableTime => ref Own.EnableTime;

    /// <summary>Also writes to a file.</summary>
    public static ref bool EnableSave => ref Own.EnableSave;

    /// <summary>Adds the call stack to every line of the file, not only to errors.</summary>
    public static ref bool EnableStack => ref Own.EnableStack;

    /// <summary>Off writes to the process's console and beside the program.</summary>
    public static ref bool UseGameEngine => ref Own.UseGameEngine;

    public static ref string LogFileDir => ref Own.LogFileDir;

    public static ref string Prefix => ref Own.Prefix;

    public static string LogFileName => Own.LogFileName;

    private static State Own => GameContext.Current.Get<State>();

    public static void Log(object? message) => Write(LogKind.Log, Untagged(message), null);

    public static void Log(object? message, IDestroyable? context) => Write(LogKind.Log, Untagged(message), context);

    /// <summary>
    /// A call with just two strings binds here, not to the format overload, so braces in the
    /// message aren't treated as placeholders.
    /// </summary>
    public static void Log(string tag, string message) => Write(LogKind.Log, Tagged(tag, message), null);

    public static void Log(string tag, string format, params object?[] args) =>
        Write(LogKind.Log, Tagged(tag, EngineConsole.Format(format, args)), null);

    public static void LogWarning(object? message) => Write(LogKind.Warning, Untagged(message), null);

    public static void LogWarning(object? message, IDestroyable? context) => Write(LogKind.Warning, Untagged(message), context);

    public static void LogWarning(string tag, string message) => Write(LogKind.Warning, Tagged(tag, message), null);

    public static void LogWarning(string tag, string format, params object?[] args) =>
        Write(LogKind.Warning, Tagged(tag, EngineConsole.Format(format, args)), null);

    public static void LogError(object? message) => Write(LogKind.Error, Untagged(message), null);

    public static void LogError(object? message, IDestroyable? context) => Write(LogKind.Error, Untagged(message), context);

    public static void LogError(string tag, string message) => Write(LogKind.Error, Tagged(tag, message), null);

    public static void LogError(string tag, string format, params object?[] args) =>
        Write(LogKind.Error, Tagged(tag, EngineConsole.Format(format, args)), null);

    /// <summary>
    /// A null message adds nothing, which leaves just the time.
    /// </summary>
    private static string Untagged(object? message) =>
        (EnableTime ? DateTime.Now.ToString("HH:mm:ss.fff ", CultureInfo.InvariantCulture) : string.Empty) + message;

    private static string Tagged(string tag, string message) => Untagged(tag + "::" + message);

    private static void Write(LogKind kind, string text, object? context)
    {
        // Only plain messages can be switched off; warnings and errors pass whatever EnableLog
        // says.
        if (kind == LogKind.Log && !EnableLog)
        {
            return;
        }

        Output(kind, Prefix + text, context);
        if (EnableSave)
        {
            char mark = kind switch { LogKind.Warning => 'W', LogKind.Error => 'E', _ => 'I' };
            // The file gets the text without Prefix: a tagged error reads [E], time, tag::message.
            Save("[" + mark + "]" + text, withStack: kind == LogKind.Error || EnableStack);
        }
    }

    private static void Output(LogKind kind, string text, object? context)
    {
        if (!UseGameEngine)
        {
            Console.WriteLine(text);
        }
        else if (kind == LogKind.Error)
        {
            Debug.LogError(text, context);
        }
        else if (kind == LogKind.Warning)
        {
            Debug.LogWarning(text, context);
        }
        else
        {
            Debug.Log(text, context);
        }
    }

    private static void Save(string line, bool withStack)
    {
        var own = Own;
        // Keeps threads that share this State from opening the file twice or using the writer at
        // once.
        lock (own)
        {
            try
            {
                own.LogFileWriter ??= Open();
            }
            catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
            {
                // Calls Output and not LogError, which would come back to Save and fail again
                // without end. The writer stays null, so the next line tries to open once more.
                Output(LogKind.Error, "LogToCache() " + failure.Message + failure.StackTrace, null);
                return;
            }

            try
            {
                own.LogFileWriter.WriteLine(line);
                // Without the engine, even errors get no stack in the file.
                if (withStack && UseGameEngine)
                {
                    own.LogFileWriter.WriteLine(Environment.StackTrace);
                }
            }
            catch (IOException)
            {
                // A full disk must not stop whoever logs.
            }
        }
    }

    private static StreamWriter Open()
    {
        // This format holds colons, which Windows forbids in file names: 09:05:00 becomes 09_05_00
        // below.
        string time = DateTime.Now.ToString("s", CultureInfo.InvariantCulture);
        Own.LogFileName = time.Replace('-', '_').Replace(':', '_') + ".log";
        // A folder set by the caller wins; otherwise the default is stored and stays, even if
        // UseGameEngine changes later.
        if (LogFileDir.Length == 0)
        {
            LogFileDir = Path.Combine(UseGameEngine ? DataFolder.Current : AppContext.BaseDirectory, "DebugerLog");
        }

        Directory.CreateDirectory(LogFileDir);
        // Names are exact only to the second, so appending keeps the lines of a file opened in the
        // same one. AutoFlush leaves no line waiting in the writer's buffer.
        return new StreamWriter(Path.Combine(LogFileDir, LogFileName), append: true) { AutoFlush = true };
    }

    private sealed class State : IDisposable
    {
        public bool EnableLog = true;
        public bool EnableTime = true;
        public bool EnableSave;
        public bool EnableStack;
        public bool UseGameEngine = true;
        public string LogFileDir = string.Empty;
        public string LogFileName = string.Empty;
        public string Prefix = "> ";

        public StreamWriter? LogFileWriter { get; set; }

        public void Dispose() => LogFileWriter?.Dispose();
    }
}
