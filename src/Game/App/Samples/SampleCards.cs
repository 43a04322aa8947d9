namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>Cards for the samples of windows.</summary>
public static class SampleCards
{
    public static IEnumerable<NewCard> All => ConfigureManager.Instance.GetAllCard()!.Values;

    /// <summary>A card that can be upgraded and has as much to explain as any.</summary>
    public static NewCard Wordy => All.Where(static card => card.IsCanUpGrade()).MaxBy(static card => card.extraText?.Length)!;

    public static List<int> Ids(int count) => [.. All.Take(count).Select(static card => card.id)];
}
