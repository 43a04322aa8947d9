namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using System.Text.Json;

/// <summary>So many of the shop entry with this product id, as the answer to a gift code names them.</summary>
public sealed record CdkRewardInfo(string Id, int num)
{
    /// <summary>
    /// The answer is a list of objects with two members each, of any name: the product, then the count. Objects of another
    /// shape are passed over; none when the answer is no list of objects at all.
    /// </summary>
    public static List<CdkRewardInfo>? ReadAll(string answer) => ForeignJson.TryRead(
        answer,
        static list => list.GetArrayLength() == 0 ? null : list.EnumerateArray().Select(Read).OfType<CdkRewardInfo>().ToList(),
        out var rewards) ? rewards : null;

    private static CdkRewardInfo? Read(JsonElement entry) =>
        entry.EnumerateObject().Select(static member => member.Value).ToList()
            is [{ ValueKind: JsonValueKind.String } id, { ValueKind: JsonValueKind.Number } count]
            && count.TryGetInt32(out int num) ? new CdkRewardInfo(id.Text(), num) : null;
}
