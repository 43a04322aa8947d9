namespace Dusmere.Engine;

using System;
using System.Runtime.InteropServices;

internal static unsafe class NativeHeap
{
    private const int MapThreshold = -3;
    private const int LargeBlock = 1 << 17;

    /// <summary>The C library of Linux keeps freed blocks of up to 32 MB for itself, and every picture that was unpacked is one.</summary>
    public static void GiveBackLargeBlocks()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "mallopt", out nint mallopt))
        {
            _ = ((delegate* unmanaged<int, int, int>)mallopt)(MapThreshold, LargeBlock);
        }
    }
}
