namespace Dusmere.Engine;

/// <summary>A point of a <see cref="Curve"/> with the slopes at which the curve comes in and goes out.</summary>
public readonly record struct CurveKey(float Time, float Value, float SlopeIn, float SlopeOut);
