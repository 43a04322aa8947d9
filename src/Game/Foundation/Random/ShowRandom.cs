namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>
/// Chance that only picks a picture, a movement or a sound. It is a source of its own, so that showing a game doesn't change it.
/// </summary>
public sealed class ShowRandom
{
    private SeededRandom source = new(1);

    public static ShowRandom Current => GameContext.Current.Get<ShowRandom>();

    /// <summary>Left alone, it gives the same pictures every time, as tests and scripts want them.</summary>
    public void Seed(int seed) => source = new SeededRandom(seed);

    public int Range(int min, int max) => source.Next(min, max);

    public float Range(float min, float max) => (float)(min + (source.NextDouble() * (max - min)));

    public T Pick<T>(IReadOnlyList<T> from) => from[Range(0, from.Count)];
}
