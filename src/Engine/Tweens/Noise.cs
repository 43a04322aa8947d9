namespace Dusmere.Engine;

/// <summary>Numbers that look random and are always the same for the same place: for movement, never for rules.</summary>
public static class Noise
{
    /// <summary>From -1 to 1.</summary>
    public static float At(uint place)
    {
        uint x = place + 0x9E3779B9;
        x = (x ^ (x >> 16)) * 0x85EBCA6B;
        x = (x ^ (x >> 13)) * 0xC2B2AE35;
        x ^= x >> 16;
        return (x / (float)uint.MaxValue * 2) - 1;
    }
}
