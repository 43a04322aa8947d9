/*
 * Holds the text table of one language and answers lookups by key from it. Init has to run first,
 * as Dict is empty until then and every lookup gives an empty string. It settles the language,
 * tells Fonts which script is in use, and then has LoadDict read the table. SetLan stores a choice
 * and goes through Init again, which replaces Dict as a whole.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>The texts of the current language by key.</summary>
public sealed class LocalizationManager : Singleton<LocalizationManager>
{
    public const string LanguageKey = "Language";

    /// <summary>What a spreadsheet writes for an error cell.</summary>
    private const string ErrorCell = "-2146826246";

    public SystemLanguage defaultLanaguage { get; } = SystemLanguage.Chinese;

    public SystemLanguage userLanguage { get; private set; } = SystemLanguage.Chinese;

    public Dictionary<string, string> Dict { get; private set; } = [];

    public IReadOnlyDictionary<SystemLanguage, string> Languages { get; } = new Dictionary<SystemLanguage, string>
    {
        [SystemLanguage.Chinese] = "zh-CN",
        [SystemLanguage.ChineseTraditional] = "zh-TR",
    };

    /// <summary>Chooses the language, stored or the device's, and loads its table.</summary>
    public void Init()
    {
        var store = Preferences.Current;
        // With nothing stored, -1 fails IsUsable and the device's language decides.
        var stored = (SystemLanguage)store.GetInt(LanguageKey, -1);
        userLanguage = IsUsable(stored) ? stored : GetSystemLanguage();
        // A stored number can be in range and still have no table: 10, English, ends as the
        // default here, without asking for the device's language.
        if (!Languages.ContainsKey(userLanguage))
        {
            userLanguage = defaultLanaguage;
        }

        Fonts.Current.IsTraditional = userLanguage == SystemLanguage.ChineseTraditional;
        LoadDict();
    }

    public void SetLan(SystemLanguage lan)
    {
        if (IsUsable(userLanguage))
        {
            Preferences.Current.SetInt(LanguageKey, (int)lan);
            Init();
        }
    }

    /// <summary>The text of a key; empty for an absent one.</summary>
    public string GetString(string? key)
    {
        if (string.IsNullOrEmpty(key) || !Dict.TryGetValue(key, out string? text))
        {
            return "";
        }

        if (text == ErrorCell)
        {
            Debug.LogError("导出的多语言的key值异常 ： " + key);
            return "";
        }

        return text;
    }

    /// <summary>The device's language when it has a table, else the default.</summary>
    public SystemLanguage GetSystemLanguage()
    {
        var device = SystemLanguages.OfDevice();
        return Languages.ContainsKey(device) ? device : defaultLanaguage;
    }

    public void LoadDict()
    {
        Dict = Read(userLanguage);
        // Only the texts fall back; userLanguage and the choice of fonts stay as Init set them.
        if (Dict.Count == 0)
        {
            Dict = Read(defaultLanaguage);
        }
    }

    private static bool IsUsable(SystemLanguage language) => (int)language is >= 0 and <= 41;

    private Dictionary<string, string> Read(SystemLanguage language) =>
        Languages.TryGetValue(language, out string? name) && Resources.Current.Text("Language/" + name) is { } text
            ? LanguageFile.Parse(text)
            : [];
}
