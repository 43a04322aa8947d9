/*
 * Reads a number from the environment variable T_ plus the key, and keeps the first result, even
 * the fallback.
 */
namespace Dusmere.Game;
internal static class Tune
{
    private static readonly System.Collections.Concurrent.ConcurrentDictionary<string, float> Known = new();
    public static float Get(string key, float usual) => Known.GetOrAdd(key, static (k, u) => System.Environment.GetEnvironmentVariable("T_" + k) is { } s ? float.Parse(s, System.Globalization.CultureInfo.InvariantCulture) : u, usual);
}
