namespace Dusmere.Game;

/// <summary>The key cards have become one, and the last page is open.</summary>
public sealed class KeyCardFusionNotice(int fromId, int toCardId) : Notice
{
    public int FromId { get; } = fromId;

    public int ToCardId { get; } = toCardId;
}
