namespace Dusmere.Engine;

using System;
using System.Runtime.InteropServices;
using System.Threading;
using System.Threading.Tasks;

internal static unsafe class NativeHeap
{
    private const int MapThreshold = -3;
    private const int LargeBlock = 1 << 17;

    /// <summary>Milliseconds: where the collector can't work beside the game, it is done at once.</summary>
    private const int Patience = 1000;

    /// <summary>The C library of Linux keeps freed blocks of up to 32 MB for itself, and every picture that was unpacked is one.</summary>
    public static void GiveBackLargeBlocks()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "mallopt", out nint mallopt))
        {
            _ = ((delegate* unmanaged<int, int, int>)mallopt)(MapThreshold, LargeBlock);
        }
    }

    /// <summary>
    /// Pictures and texts hold megabytes behind objects of a few bytes, so the collector sees no reason to come by itself.
    /// It goes about beside the game, which stands still for a moment only.
    /// </summary>
    public static void Sweep()
    {
        Task.Run(static () =>
        {
            long last = GC.GetGCMemoryInfo(GCKind.Background).Index;
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
            SpinWait.SpinUntil(() => GC.GetGCMemoryInfo(GCKind.Background).Index != last, Patience);
            GC.WaitForPendingFinalizers();
            if (OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out nint trim))
            {
                _ = ((delegate* unmanaged<nuint, int>)trim)(0);
            }
        });
    }
}
