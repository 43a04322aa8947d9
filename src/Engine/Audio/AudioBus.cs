namespace Dusmere.Engine;

/// <summary>A group of sounds with common settings.</summary>
public sealed class AudioBus(string path)
{
    private bool isStopping;

    public string Path { get; } = path;

    /// <summary>0 to 1.</summary>
    public float Volume { get; set; } = 1;

    public bool IsMuted { get; set; }

    /// <summary>Holds its sounds where they are.</summary>
    public bool IsPaused { get; set; }

    internal float Loudness => IsMuted ? 0 : Volume;

    /// <summary>Fades out everything that plays on it now.</summary>
    public void StopAll() => isStopping = true;

    internal bool TakeStop()
    {
        bool wanted = isStopping;
        isStopping = false;
        return wanted;
    }
}
