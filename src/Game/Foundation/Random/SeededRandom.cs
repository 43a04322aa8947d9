namespace Dusmere.Game;

/// <summary>
/// A random sequence that its seed fixes for ever: stored runs depend on it. Every draw is one step, and the whole
/// state is one number.
/// </summary>
public sealed partial class SeededRandom
{
    public SeededRandom()
    {
    }

    public SeededRandom(int seed) => State = (uint)seed;

    /// <summary>Where the sequence stands; put it back to go on from there.</summary>
    public ulong State { get; set; }

    /// <summary>A whole number from min up to, but without, max; min itself when the range is empty.</summary>
    public int Next(int min, int max)
    {
        ulong step = Step() >> 32;
        return max <= min ? min : (int)(min + (long)((step * (ulong)((long)max - min)) >> 32));
    }

    /// <summary>A fraction from 0 up to, but without, 1.</summary>
    public double NextDouble() => (Step() >> 11) * (1.0 / (1UL << 53));

    // A counter with an odd stride, mixed so that neighbouring seeds share nothing.
    private ulong Step()
    {
        ulong z = State += 0x9E3779B97F4A7C15UL;
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9UL;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EBUL;
        return z ^ (z >> 31);
    }
}
