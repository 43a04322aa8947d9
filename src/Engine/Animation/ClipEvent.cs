namespace Dusmere.Engine;

/// <summary>A marked moment of a clip: calls a method of the model's components by name, or plays a sound.</summary>
public sealed record ClipEvent(float Time, string Call, string? Argument, bool IsSound);
