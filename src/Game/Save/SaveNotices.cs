namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>Damage is never silent: what the player must hear waits here until a screen takes it.</summary>
public sealed class SaveNotices : Singleton<SaveNotices>
{
    private readonly List<SaveNotice> waiting = [];

    public void Add(SaveNotice notice) => waiting.Add(notice);

    /// <summary>All notices since the last call, those of the store itself included.</summary>
    public SaveNotice[] Take()
    {
        string? storeProblem = Preferences.Current.TakeProblem() switch
        {
            StoreProblem.PreviousStateUsed => "UITipSavePreviousUsed",
            StoreProblem.StartedEmpty => "UITipSaveStartedEmpty",
            StoreProblem.NotWritten => "UITipSaveNotWritten",
            _ => null,
        };
        if (storeProblem is not null)
        {
            Add(new SaveNotice(storeProblem));
        }

        SaveNotice[] taken = [.. waiting];
        waiting.Clear();
        return taken;
    }
}
