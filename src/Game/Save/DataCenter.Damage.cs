namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>Reading that never fails: a damaged record is set aside and reported, and its reader goes on without it.</summary>
public sealed partial class DataCenter
{
    private const string SetAsideMark = "_Damaged";

    /// <summary>The record under the key. None for a blank text, which a backup leaves where it had nothing, or a damaged one.</summary>
    public T? ReadOrSetAside<T>(string key, SaveNotice notice) where T : class, IMessage, new()
    {
        var store = Preferences.Current;
        string text = store.GetString(key);
        if (FindDamage(text, out T? record) is not { } damage)
        {
            return record;
        }

        int copy = 1;
        while (store.Has(key + SetAsideMark + copy))
        {
            copy++;
        }

        // The key goes with its text: else a slot that nothing writes anew would be set aside at every start.
        store.SetString(key + SetAsideMark + copy, text);
        store.Delete(key);
        Debug.LogErrorFormat("The record {0} cannot be read and was set aside: {1}", key, damage);
        SaveNotices.Instance.Add(notice);
        return null;
    }

    /// <summary>What is wrong with a stored text; none when it is blank or holds a whole record.</summary>
    internal static string? FindDamage<T>(string text, out T? record) where T : class, IMessage, new()
    {
        record = null;
        try
        {
            record = string.IsNullOrWhiteSpace(text) ? null : Deserize<T>(text);
        }
        catch (Exception error) when (error is FormatException or WireException)
        {
            return error.Message;
        }

        // A text cut between two fields still decodes. A run names its job twice, early and late, and so gives itself away.
        return record is JobData run && run._hero?.job != run.jobType ? "the run has no hero of its job" : null;
    }
}
