namespace Dusmere.Engine;

/// <summary>What a level of quality draws.</summary>
/// <param name="Particles">The share of an effect's particles that is thrown.</param>
/// <param name="HasShadows">Things throw soft shadows on the ground.</param>
/// <param name="HasGrain">A grain lies over the whole screen, beside that of the pictures.</param>
/// <param name="Smoothing">How carefully edges and shrunk pictures are smoothed.</param>
public sealed record QualityPreset(float Particles, bool HasShadows, bool HasGrain, Smoothing Smoothing);
