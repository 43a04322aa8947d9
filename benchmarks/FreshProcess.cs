namespace Dusmere.Benchmarks;

using System;
using System.Diagnostics;
using System.IO;

/// <summary>Cold starts can be timed only once in a process: this program starts itself again for them.</summary>
internal static class FreshProcess
{
    public static int Run(params string[] arguments)
    {
        string program = Environment.ProcessPath!;
        bool isHosted = Path.GetFileNameWithoutExtension(program) == "dotnet";
        using var child = Process.Start(program, isHosted ? [typeof(FreshProcess).Assembly.Location, .. arguments] : arguments);
        child.WaitForExit();
        return child.ExitCode;
    }
}
