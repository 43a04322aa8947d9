namespace Dusmere.Benchmarks;

using System;
using System.Diagnostics;
using System.IO;

/// <summary>Cold starts can be timed only once in a process: this program starts itself again for them.</summary>
internal static class FreshProcess
{
    private const string Nursery = "DOTNET_GCgen0size";

    /// <summary>Whether the runtime is set as in the game's own project; this one is set for simulations.</summary>
    public static bool IsSetAsTheGame => Environment.GetEnvironmentVariable(Nursery) is not null;

    public static int Run(params string[] arguments)
    {
        string program = Environment.ProcessPath!;
        bool isHosted = Path.GetFileNameWithoutExtension(program) == "dotnet";
        var start = new ProcessStartInfo(program, isHosted ? [typeof(FreshProcess).Assembly.Location, .. arguments] : arguments)
        {
            Environment = { [Nursery] = "400000", ["DOTNET_TieredPGO"] = "0" },
        };
        using var child = Process.Start(start)!;
        child.WaitForExit();
        return child.ExitCode;
    }
}
