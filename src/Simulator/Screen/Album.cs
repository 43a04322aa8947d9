namespace Dusmere.Simulator;

using System.IO;
using System.Threading;
using Dusmere.Engine;

/// <summary>Keeps one picture of each scene and window, from the first time that any run meets it.</summary>
internal sealed class Album(string? folder, HeadlessHost host)
{
    private static readonly Lock Turn = new();

    /// <param name="name">The file's, without its ending.</param>
    /// <param name="seconds">How long it takes to come to rest.</param>
    public void Keep(string name, double seconds = 1.2)
    {
        if (folder is not null && Path.Combine(folder, name + ".png") is var file && !File.Exists(file))
        {
            host.Run(seconds);

            // Runs on other threads may have met it meanwhile.
            lock (Turn)
            {
                host.Shoot(file);
            }
        }
    }
}
