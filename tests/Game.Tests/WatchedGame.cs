namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Xunit;

/// <summary>
/// The base of the games that tests play. When it ends, it fails the test for every error that was not expected, also for those
/// that came while logging was off. The errors of ordinary play stand in <see cref="OrdinaryErrors"/>.
/// </summary>
public abstract class WatchedGame : IDisposable
{
    private ErrorWatch? watch;

    /// <summary>The errors so far that nobody has expected.</summary>
    public IReadOnlyList<string> Faults => watch?.Unexpected ?? [];

    /// <summary>Allows the errors that hold one of these texts.</summary>
    public void Expect(params ReadOnlySpan<string> parts) => watch!.Expect(parts);

    public void Dispose()
    {
        End();
        GC.SuppressFinalize(this);
        Assert.True(Faults.Count == 0, "Unexpected errors:\n" + string.Join('\n', Faults.Distinct().Take(10)));
    }

    /// <summary>Watches the current game; after a restart, with all that was noted and expected before.</summary>
    /// <param name="warnings">Whether the engine's warnings count too.</param>
    protected void Watch(bool warnings)
    {
        var kept = watch ??= new ErrorWatch();
        kept.Expect(OrdinaryErrors.All);
        GameContext.Current.Set(kept);
        if (warnings)
        {
            EngineConsole.Current.MessageLogged += (text, _, kind) =>
            {
                if (kind == LogKind.Warning)
                {
                    kept.Note(text);
                }
            };
        }
    }

    /// <summary>Ends the game.</summary>
    protected abstract void End();
}
