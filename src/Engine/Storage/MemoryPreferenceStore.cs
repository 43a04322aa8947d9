/*
 * Keeps numbers and texts in one dictionary that lives as long as the object. The setters and
 * Delete reach OnChanged only when the contents really change, whereas ReplaceAll reports in any
 * case. Saving, ticking and that hook do nothing here; the file store overrides them to count
 * changes and write them out.
 */
namespace Dusmere.Engine;

using System.Collections.Generic;

/// <summary>Preferences that live as long as the object: for tests, simulations and as the base of the file form.</summary>
public class MemoryPreferenceStore : IPreferenceStore
{
    // A value is a boxed int or a string, so that one key has one kind.
    private readonly Dictionary<string, object> values = [];

    public IReadOnlyCollection<string> Keys => values.Keys;

    /// <summary>
    /// A live view, not a copy: later changes show through it.
    /// </summary>
    public IReadOnlyCollection<KeyValuePair<string, object>> Entries => values;

    public StoreObstacle Obstacle { get; protected set; }

    public virtual StoreProblem Refusal => StoreProblem.None;

    /// <summary>
    /// Writing through this skips OnChanged, so values loaded from a file don't count as unsaved
    /// changes.
    /// </summary>
    protected Dictionary<string, object> Values => values;

    public bool Has(string key) => values.ContainsKey(key);

    public int GetInt(string key, int fallback = 0) =>
        values.TryGetValue(key, out object? value) && value is int number ? number : fallback;

    public string GetString(string key, string fallback = "") =>
        values.TryGetValue(key, out object? value) && value is string text ? text : fallback;

    public void SetInt(string key, int value) => Put(key, value);

    public void SetString(string key, string value) => Put(key, value);

    public void Delete(string key)
    {
        if (values.Remove(key))
        {
            OnChanged();
        }
    }

    public void ReplaceAll(IPreferenceStore other)
    {
        values.Clear();
        foreach ((string key, object value) in other.Entries)
        {
            values[key] = value;
        }

        // Told once, after the last entry, so a replacement of any size counts as one change.
        OnChanged();
    }

    public virtual bool Save() => true;

    public virtual void SaveSoon()
    {
    }

    public virtual void Tick()
    {
    }

    public virtual StoreProblem TakeProblem() => StoreProblem.None;

    protected virtual void OnChanged()
    {
    }

    private void Put(string key, object value)
    {
        // Equals compares the kind, too: 1 over "1" is a change, 1 over 1 is none and causes no
        // write.
        if (!values.TryGetValue(key, out object? old) || !old.Equals(value))
        {
            values[key] = value;
            OnChanged();
        }
    }
}
