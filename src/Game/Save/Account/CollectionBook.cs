namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.QellData;

/// <summary>One collection book of the account: its stored list, found by id.</summary>
internal sealed partial class CollectionBook
{
    private List<IllustrateData> entries = [];

    public Dictionary<int, IllustrateData> Index { get; } = [];

    /// <summary>Takes over the list of a loaded account; of entries with one id the first counts.</summary>
    public void Attach(List<IllustrateData> list)
    {
        entries = list;
        Index.Clear();
        foreach (var entry in list)
        {
            Index.TryAdd(entry.id, entry);
        }
    }

    /// <summary>Enters what the book does not hold yet, as new; tells whether there was any.</summary>
    public bool Add(IEnumerable<int> ids)
    {
        int before = entries.Count;
        foreach (int id in ids)
        {
            if (!Index.ContainsKey(id))
            {
                var entry = new IllustrateData { id = id, isNew = 1 };
                Index.Add(id, entry);
                entries.Add(entry);
            }
        }

        return entries.Count > before;
    }
}
