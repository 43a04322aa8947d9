namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>Languages by the numbers under which they are stored.</summary>
public enum SystemLanguage
{
    Chinese = 6,
    English = 10,
    Japanese = 22,
    Russian = 30,
    ChineseTraditional = 41,
    Unknown = 42,
}

public static class SystemLanguages
{
    /// <summary>The language that the computer is set to.</summary>
    public static SystemLanguage OfDevice()
    {
        // The program runs with fixed culture rules, so the culture classes do not know it.
        return Device.Current.Language.ToLowerInvariant() switch
        {
            var zh when zh.StartsWith("zh-tw", StringComparison.Ordinal) || zh.StartsWith("zh-hk", StringComparison.Ordinal)
                || zh.StartsWith("zh-hant", StringComparison.Ordinal) => SystemLanguage.ChineseTraditional,
            var zh when zh.StartsWith("zh", StringComparison.Ordinal) => SystemLanguage.Chinese,
            var en when en.StartsWith("en", StringComparison.Ordinal) => SystemLanguage.English,
            var ja when ja.StartsWith("ja", StringComparison.Ordinal) => SystemLanguage.Japanese,
            var ru when ru.StartsWith("ru", StringComparison.Ordinal) => SystemLanguage.Russian,
            _ => SystemLanguage.Unknown,
        };
    }
}
