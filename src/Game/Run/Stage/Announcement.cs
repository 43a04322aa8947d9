namespace Dusmere.Game;

/// <summary>A title and a text, both language keys, with one button.</summary>
public sealed class Announcement(string titleKey, string textKey) : Notice
{
    public string TitleKey { get; } = titleKey;

    public string TextKey { get; } = textKey;

    /// <summary>What fills the places {0}, {1} ... of both texts.</summary>
    public object[] Arguments { get; init; } = [];
}
