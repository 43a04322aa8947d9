namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>The keys under which buttons and windows ask for their sounds.</summary>
internal static class SoundRows
{
    /// <summary>Nothing when a row has the key, else what to tell the author.</summary>
    public static IEnumerable<string> Need(ContentTables tables, string key)
    {
        List<string> keys = [.. tables.Rows<SoundEffect>().Select(found => found.Row.soundKey ?? "")];
        return keys.Contains(key) ? [] : [$"no row of SoundEffect has the soundKey \"{key}\"" + Spelling.Hint(key, keys)];
    }
}
