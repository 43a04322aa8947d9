/*
 * Names the low three bits of a field's tag, so the numbers are fixed by the wire format.
 */
namespace Dusmere.Game;

public enum WireType
{
    Varint = 0,
    Fixed64 = 1,
    LengthDelimited = 2,
    StartGroup = 3,
    EndGroup = 4,
    Fixed32 = 5,
}
