namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>
/// What the player must hear about stored data: damage is never silent. The first screen that can show messages takes
/// the notices and shows the text of each key.
/// </summary>
public sealed class SaveNotices : Singleton<SaveNotices>
{
    public const string RecordSetAside = "UITipSaveRecordDamaged";

    private readonly List<string> keys = [];

    public void Add(string key)
    {
        if (!keys.Contains(key))
        {
            keys.Add(key);
        }
    }

    /// <summary>The text keys of all notices since the last call.</summary>
    public List<string> Take()
    {
        string? storeNotice = Preferences.Current.TakeProblem() switch
        {
            StoreProblem.PreviousStateUsed => "UITipSavePreviousUsed",
            StoreProblem.StartedEmpty => "UITipSaveStartedEmpty",
            StoreProblem.NotWritten => "UITipSaveNotWritten",
            _ => null,
        };
        if (storeNotice is not null)
        {
            Add(storeNotice);
        }

        List<string> taken = [.. keys];
        keys.Clear();
        return taken;
    }
}
