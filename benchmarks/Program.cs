namespace Dusmere.Benchmarks;

internal static class Program
{
    private static int Main()
    {
        BattleBenchmark.Run();
        return 0;
    }
}
