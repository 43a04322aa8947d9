namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>Damage is never silent: what the player must hear waits here until a screen takes it.</summary>
public sealed class SaveNotices : Singleton<SaveNotices>
{
    private readonly List<SaveNotice> waiting = [];

    /// <summary>The key of the words for a problem; {1} in them is the data folder.</summary>
    public static string TextKeyOf(StoreProblem problem) => problem switch
    {
        StoreProblem.PreviousStateUsed => "UITipSavePreviousUsed",
        StoreProblem.StartedEmpty => "UITipSaveStartedEmpty",
        StoreProblem.StrangerSetAside => "UITipSaveStranger",
        StoreProblem.DiskFull => "UITipSaveDiskFull",
        StoreProblem.WriteForbidden => "UITipSaveForbidden",
        StoreProblem.FileHeld => "UITipSaveHeld",
        _ => "UITipSaveNotWritten",
    };

    public void Add(SaveNotice notice) => waiting.Add(notice);

    /// <summary>The player was told of it in another way.</summary>
    public void Forget(StoreProblem told)
    {
        var others = Array.FindAll(Take(), notice => notice.Key != TextKeyOf(told));
        waiting.AddRange(others);
    }

    /// <summary>All notices since the last call, those of the store itself included.</summary>
    public SaveNotice[] Take()
    {
        while (Preferences.Current.TakeProblem() is var problem and not StoreProblem.None)
        {
            Add(new SaveNotice(TextKeyOf(problem)));
        }

        SaveNotice[] taken = [.. waiting];
        waiting.Clear();
        return taken;
    }
}
