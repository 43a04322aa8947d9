namespace Dusmere.Engine;

/// <summary>Why a store could not be opened although nothing is known to be wrong with its bytes. Its files stay as they are.</summary>
public enum StoreObstacle
{
    None,

    /// <summary>Another copy of this program works with it.</summary>
    SecondProgram,

    /// <summary>The user may not read the file.</summary>
    NoAccess,

    /// <summary>Some other program holds the file, or its disk does not answer.</summary>
    Busy,

    /// <summary>A later version of the program has written the file.</summary>
    LaterFormat,
}
