namespace Dusmere.ContentBuilder;

using System;
using System.Threading;

/// <summary>Tells how far a long job has come, so that nobody waits in silence. A short one says nothing.</summary>
internal sealed class Progress : IDisposable
{
    private readonly Timer timer;
    private int done;

    public Progress(string what, int count) =>
        timer = new Timer(
            _ => Console.WriteLine($"content: {done} of {count} {what}"),
            null,
            TimeSpan.FromSeconds(0.5),
            TimeSpan.FromSeconds(2));

    public void Advance() => Interlocked.Increment(ref done);

    public void Dispose() => timer.Dispose();
}
