namespace Dusmere.Engine;

/// <summary>A sound as whole numbers, the channels taking turns.</summary>
internal sealed record SoundSamples(short[] Values, int Channels, int Rate);
