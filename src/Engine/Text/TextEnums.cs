namespace Dusmere.Engine;

public enum TextAlignment
{
    Left,
    Center,
    Right,
}

public enum TextAnchor
{
    Top,
    Middle,
    Bottom,
}

/// <summary>What happens to a text that is higher than its box.</summary>
public enum TextOverflow
{
    /// <summary>It runs on past the box.</summary>
    Overflow,

    /// <summary>It is split into pages of which one is shown.</summary>
    Page,
}
