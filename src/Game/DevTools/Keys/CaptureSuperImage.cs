namespace Dusmere.Game;

using System.IO;
using Dusmere.Engine;

/// <summary>F9 saves a picture of the screen in the data folder.</summary>
public sealed class CaptureSuperImage : Component, IFrameHook
{
    /// <summary>How many times finer than the screen.</summary>
    public int size { get; set; } = 1;

    public void OnFrame()
    {
        if (DeveloperTools.Instance.WentDown(Key.F9))
        {
            Host.Current?.Shoot(Path.Combine(DataFolder.Current, "Screenshot.png"), size);
        }
    }
}
