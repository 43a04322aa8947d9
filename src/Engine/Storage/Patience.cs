namespace Dusmere.Engine;

using System;
using System.IO;
using System.Threading;

/// <summary>
/// A virus scanner or a backup holds a file for a moment just after it was written, and some systems then refuse everybody
/// else: what they refuse is tried again.
/// </summary>
public static class Patience
{
    private static readonly TimeSpan Limit = TimeSpan.FromSeconds(0.5);
    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(10);

    public static void Run(Action step) => Get(() =>
    {
        step();
        return true;
    });

    public static T Get<T>(Func<T> step)
    {
        long begun = TimeProvider.System.GetTimestamp();
        while (true)
        {
            try
            {
                return step();
            }
            catch (Exception refusal) when (IsPassing(refusal) && TimeProvider.System.GetElapsedTime(begun) < Limit)
            {
                Thread.Sleep(Pause);
            }
        }
    }

    private static bool IsPassing(Exception refusal) =>
        refusal is UnauthorizedAccessException or (IOException and not (FileNotFoundException or DirectoryNotFoundException));
}
