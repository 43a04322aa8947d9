namespace Dusmere.Game;

/// <summary>What stands before an object in the record format.</summary>
internal enum RecordTag : byte
{
    None = 0,
    Known = 1,
    New = 2,
}
