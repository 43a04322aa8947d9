namespace Dusmere.Simulator;

using System;
using System.IO;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>A game of its own on the calling thread, with the shipped tables. It prints nothing and saves only to memory.</summary>
internal sealed class QuietGame : IDisposable
{
    private readonly GameContext game = new();
    private readonly GameContext.Scope scope;

    /// <param name="onError">Hears what the game logs as an error, but for those of ordinary play.</param>
    /// <param name="read">The rows that earlier games of this thread have read already.</param>
    /// <param name="diary">Is told every fight.</param>
    public QuietGame(Action<string>? onError = null, BattleTables? read = null, TextWriter? diary = null)
    {
        scope = game.Enter();
        EngineConsole.Current.OutputEnabled = false;
        EngineConsole.Current.MessageLogged += (text, _, kind) =>
        {
            if (kind is LogKind.Error or LogKind.Exception && !Array.Exists(OrdinaryErrors.All, text.Contains))
            {
                onError?.Invoke(text);
            }
        };
        Logger.LogLevel = LogLevel.Error;
        ConfigureManager.ShareTables();
        game.Set<IPreferenceStore>(new MemoryPreferenceStore());
        game.Set(read);
        if (diary is not null)
        {
            Diary.Keep(diary);
        }
    }

    public void Dispose()
    {
        scope.Dispose();
        game.Dispose();
    }
}
