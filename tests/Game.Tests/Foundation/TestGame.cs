namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>A game of its own for one test, current on the test's thread, whose log lines are kept.</summary>
public sealed class TestGame : WatchedGame, ILogHandler
{
    private readonly GameContext.Scope scope;

    public TestGame()
    {
        scope = Context.Enter();
        EngineConsole.Current.Handler = this;
        Watch(warnings: false);
    }

    public GameContext Context { get; } = new();

    public List<string> Lines { get; } = [];

    public void LogFormat(LogKind kind, object? context, string format, params object?[] args) =>
        Lines.Add(kind + ": " + EngineConsole.Format(format, args));

    public void LogException(Exception exception, object? context) => Lines.Add("Exception: " + exception.Message);

    protected override void End()
    {
        Context.Dispose();
        scope.Dispose();
    }
}
