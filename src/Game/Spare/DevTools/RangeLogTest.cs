namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Logs how a range counts: with both ends, by its length, and where it ends.</summary>
public sealed class RangeLogTest : Component
{
    protected override void OnStarted()
    {
        var range = new IntRange(3, 2);
        Debug.Log(range.end - range.start + 1);
        Debug.Log(range.length);
        Debug.Log(range.end);
    }
}
