namespace Dusmere.Engine;

public enum StoreProblem
{
    None,

    /// <summary>The file was damaged; it was set aside and the state of the save before it is used.</summary>
    PreviousStateUsed,

    /// <summary>The file was damaged and so was the one before it; both were set aside and all is new.</summary>
    StartedEmpty,

    /// <summary>While the game ran, somebody put another file in the place of its own; that one was set aside.</summary>
    StrangerSetAside,

    /// <summary>Changes could not be written: the disk is full.</summary>
    DiskFull,

    /// <summary>The same, because the user may not write there.</summary>
    WriteForbidden,

    /// <summary>The same, because some other program holds the file.</summary>
    FileHeld,

    /// <summary>The same for any other reason, such as a disk that is gone.</summary>
    NotWritten,
}
