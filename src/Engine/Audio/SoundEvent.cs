namespace Dusmere.Engine;

/// <summary>What is known of a sound before it is loaded. An unknown one lasts no time.</summary>
internal sealed record SoundEvent(string Name, int Milliseconds, bool IsLoop)
{
    /// <summary>The second at which a loop was stopped last. It goes on from there.</summary>
    public float LeftAt { get; set; }

    /// <summary>Filled when the samples are there.</summary>
    public SoundSamples? Samples { get; set; }
}
