namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>A moment of a <see cref="Rehearsal"/>. Disposing goes back to it for the last time.</summary>
public readonly struct Bookmark : IDisposable
{
    private readonly BattleDataCenter battle;
    private readonly BattleSnapshot snapshot;

    internal Bookmark(BattleDataCenter battle)
    {
        this.battle = battle;
        snapshot = Unused.TryPop(out var unused) ? unused : new BattleSnapshot();
        snapshot.Take(battle);
    }

    // A snapshot is some forty lists, and a run takes thousands.
    private static Stack<BattleSnapshot> Unused => GameContext.Current.Get<Stack<BattleSnapshot>>();

    /// <summary>The battle is over: what was kept for its next bookmarks still holds its cards.</summary>
    internal static void Forget() => Unused.Clear();

    public void GoBack() => snapshot.Restore(battle);

    public void Dispose()
    {
        GoBack();
        Unused.Push(snapshot);
    }
}
