namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>
/// Chance that no run seed decides. It starts differently in every game, unless <see cref="Seed"/> fixes it: so a test or a
/// simulation plays the same game again. What a run gives has a source of its own, so that it comes out the same after a restart.
/// </summary>
public sealed class GlobalRandom
{
    private SeededRandom free = new(Random.Shared.Next());
    private SeededRandom? gifts;

    public static GlobalRandom Current => GameContext.Current.Get<GlobalRandom>();

    /// <summary>A fraction from 0 to 1.</summary>
    public float Value => (float)Source.NextDouble();

    private SeededRandom Source => gifts ?? free;

    public void Seed(int seed) => (free, gifts) = (new SeededRandom(seed), null);

    /// <summary>From here on all is drawn as the gift's seed has it, until the run is left.</summary>
    public void BeginGift(int seed) => gifts = new SeededRandom(seed);

    /// <summary>Chance is free again, and goes on where it was before the first gift.</summary>
    public void EndGifts() => gifts = null;

    /// <summary>A whole number from min up to, but without, max; min itself when the range is empty.</summary>
    public int Range(int min, int max) => Source.Next(min, max);

    /// <summary>A number from min to max.</summary>
    public float Range(float min, float max) => (float)(min + (Source.NextDouble() * (max - min)));
}
