/*
 * Removes each key listed in PrefKeyCenter.TipKeys from the stored preferences; other preferences
 * stay untouched.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

public sealed partial class NewbieGuideManager
{
    /// <summary>Lets every tip appear again.</summary>
    public static void DeleteAllNewbieKey()
    {
        foreach (string key in PrefKeyCenter.TipKeys)
        {
            Preferences.Current.Delete(key);
        }
    }
}
