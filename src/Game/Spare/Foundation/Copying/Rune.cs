namespace Dusmere.ProtoConfig;

using Dusmere.Game;

// Lists of battle objects are copied with the runes in them.
[StoredRecord]
public sealed partial class Rune;
