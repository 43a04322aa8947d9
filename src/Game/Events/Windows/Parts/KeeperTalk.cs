namespace Dusmere.Game;

internal static class KeeperTalk
{
    /// <summary>One key of a keeper's lines; what he says changes nothing, so no source of the rules is drawn from.</summary>
    public static string? AnyOf(string? lines) =>
        lines.ToParaList('|') is { Count: > 0 } keys ? keys[ShowRandom.Current.Range(0, keys.Count)] : null;
}
