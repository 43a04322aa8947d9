namespace Dusmere.Game;

using System;
using Dusmere.Analytics;
using Dusmere.Engine;

/// <summary>A step of a funnel: counted on this device, and reported only at chosen counts.</summary>
public abstract class AnalyticsOrderParams(params int[] indexArray) : AnalyticsParams
{
    private string keyToGetOrder = "";

    public override void Init() => CheckEnableWithKeyOrder(GetType().Name);

    public override string GetActionID() => $"{keyToGetOrder}{Preferences.Current.GetInt(keyToGetOrder)}th";

    /// <summary>Counts one more under the key, or takes over the raiser's own count when that is higher than any before.</summary>
    protected void CheckEnableWithKeyOrder(string key, int? order = null)
    {
        keyToGetOrder = AnalyticsManager.Instance.IsNewAccountData ? "New" + key : key;
        int next = Preferences.Current.GetInt(keyToGetOrder) + 1;
        int count = order ?? next;
        isEnable = count >= next && Array.IndexOf(indexArray, count) >= 0;
        if (count >= next)
        {
            Preferences.Current.SetInt(keyToGetOrder, count);
        }
    }

    protected static string DifficultyName(int difficulty) => difficulty switch
    {
        0 => "SweetTale",
        1 => "QuietTale",
        2 => "ScaryTale",
        3 => "DarkTale",
        _ => "Difficulty" + difficulty,
    };
}
