namespace Dusmere.Game.Tests;

using System;

/// <summary>How often a test tries its luck. <c>QUICK=1 ./test.sh</c> runs every test, but with a twentieth of the seeds.</summary>
internal static class Repeats
{
    private static readonly bool IsQuick = Environment.GetEnvironmentVariable("QUICK") == "1";

    public static int Of(int count) => IsQuick ? Math.Max(1, count / 20) : count;

    public static T Of<T>(T full, T quick) => IsQuick ? quick : full;
}
