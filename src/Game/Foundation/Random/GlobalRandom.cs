namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>
/// Chance that no run seed decides. It starts differently in every game, unless <see cref="Seed"/> fixes it: so a test or a
/// simulation plays the same game again, and a gift comes out the same after a restart.
/// </summary>
public sealed class GlobalRandom
{
    private SeededRandom source = new(Random.Shared.Next());

    public static GlobalRandom Current => GameContext.Current.Get<GlobalRandom>();

    /// <summary>A fraction from 0 to 1.</summary>
    public float Value => (float)source.NextDouble();

    public void Seed(int seed) => source = new SeededRandom(seed);

    /// <summary>A whole number from min up to, but without, max; min itself when the range is empty.</summary>
    public int Range(int min, int max) => source.Next(min, max);

    /// <summary>A number from min to max.</summary>
    public float Range(float min, float max) => (float)(min + (source.NextDouble() * (max - min)));
}
