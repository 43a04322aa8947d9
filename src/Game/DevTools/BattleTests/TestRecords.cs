namespace Dusmere.Game;

using System.Text.Json;
using Dusmere.Engine;

/// <summary>Hand-written test set-ups, kept as JSON among the preferences.</summary>
internal static class TestRecords
{
    public static void Write<T>(string key, T record) => Preferences.Current.SetString(key, JsonSerializer.Serialize(record));

    /// <summary>None when the key is absent, or holds something else.</summary>
    public static T? Read<T>(string key)
        where T : class
    {
        try
        {
            return Preferences.Current.Has(key) ? JsonSerializer.Deserialize<T>(Preferences.Current.GetString(key)) : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
