namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>Reading that never fails: a damaged record is set aside and reported, and its reader goes on without it.</summary>
public sealed partial class DataCenter
{
    private const string SetAsideMark = "_Damaged";

    /// <summary>
    /// The highest field that every release has written, also when it was 0. It stays, whatever fields the account gains: a higher
    /// one would make damaged all accounts that were stored before.
    /// </summary>
    private const int LastAccountField = 98;

    /// <summary>
    /// The record under the key. None for a damaged one, and for the blank text that a backup leaves where it had no run.
    /// </summary>
    /// <param name="mend">Takes the damage out of a record that can be read, and tells what is lost then; none when it cannot.
    /// What is left is stored anew.</param>
    public T? ReadOrSetAside<T>(string key, SaveNotice notice, Func<T, SaveNotice?>? mend = null) where T : class, IMessage, new()
    {
        var store = Preferences.Current;
        if (!store.Has(key))
        {
            return null;
        }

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
        var lost = record is null ? null : mend?.Invoke(record);
        SaveNotices.Instance.Add(lost ?? notice);
        if (lost is null)
        {
            return null;
        }

        SaveData(key, record);
        return record;
    }

    /// <summary>What is wrong with a stored text; none when it holds a whole record, or is blank and may be.</summary>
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

        // A text cut between two fields still decodes.
        return record switch
        {
            null when typeof(T) == typeof(AccountData) => "the account is blank",
            AccountData when !Wire.HasField(Convert.FromBase64String(text), LastAccountField) => "the account ends too early",
            JobData run => RunDamage.Find(run),
            _ => null,
        };
    }
}
