namespace Dusmere.Benchmarks;

using System;
using System.Globalization;
using System.IO;
using System.Linq;

/// <summary>Megabytes that the process holds.</summary>
/// <param name="All">With the mapped files of runtime, graphics driver and fonts, which other programs share.</param>
/// <param name="Own">Without them; only Linux tells it.</param>
internal readonly record struct Memory(long All, long Own)
{
    public static Memory Now()
    {
        long all = Environment.WorkingSet >> 20;
        string? line = OperatingSystem.IsLinux()
            ? File.ReadLines("/proc/self/status").FirstOrDefault(static line => line.StartsWith("RssAnon:", StringComparison.Ordinal))
            : null;
        return new(all, line is null ? all : long.Parse(line["RssAnon:".Length..^"kB".Length], CultureInfo.InvariantCulture) >> 10);
    }

    public Memory Max(Memory other) => new(long.Max(All, other.All), long.Max(Own, other.Own));

    public override string ToString() => $"{All} ({Own})";
}
