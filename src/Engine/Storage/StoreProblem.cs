namespace Dusmere.Engine;

public enum StoreProblem
{
    None,

    /// <summary>The file was damaged; it was set aside and the state of the save before it is used.</summary>
    PreviousStateUsed,

    /// <summary>The file was damaged and so was the one before it; both were set aside and all is new.</summary>
    StartedEmpty,

    /// <summary>Changes could not be written, for instance because the disk is full.</summary>
    NotWritten,
}
