namespace Dusmere.Game;

/// <summary>What a parameter of an effect function is read as.</summary>
public enum ParameterKind
{
    Whole,

    /// <summary>With or without a decimal point.</summary>
    Number,

    /// <summary>Whole numbers joined by "-".</summary>
    Ids,

    /// <summary>Any text, taken as it stands.</summary>
    Word,
}
