/*
 * Buffers log lines in a StringBuilder kept per GameContext, so that many Log calls become one
 * Debug.Log message; a rest below the threshold waits until someone calls FlushLog.
 */
namespace Dusmere.Game;

using System.Text;
using Dusmere.Engine;

/// <summary>Collects lines and logs them in large pieces.</summary>
public static class CachedLog
{
    private const int CacheSize = 55000;
    private const int FlushThreshold = 15000;

    private static StringBuilder logCache => GameContext.Current.Get<Cache>().Text;

    public static void Log(string text)
    {
        logCache.Append(text).AppendLine();
        if (logCache.Length > FlushThreshold)
        {
            FlushLog();
        }
    }

    public static void FlushLog()
    {
        if (logCache.Length > 0)
        {
            string text = logCache.ToString();
            // Cleared before logging, so a line logged from within Debug.Log starts a fresh
            // buffer.
            logCache.Clear();
            Debug.Log(text);
        }
    }

    private sealed class Cache
    {
        public StringBuilder Text { get; } = new(CacheSize);
    }
}
