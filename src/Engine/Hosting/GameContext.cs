namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.Threading;

/// <summary>
/// One running game. Everything that is reached statically (clock, scenes, buses, random sources, managers)
/// lives in the context that is current on the calling thread, so several games can run side by side.
/// </summary>
public sealed class GameContext : IDisposable
{
    [ThreadStatic]
    private static GameContext? current;

    private readonly List<object> creationOrder = [];
    private object?[] services = new object?[64];

    /// <summary>The game of this thread; a worker item enters the context it was given.</summary>
    public static GameContext Current =>
        current ?? throw new InvalidOperationException("No game is current on this thread; call GameContext.Enter first.");

    public static GameContext? CurrentOrNull => current;

    public bool IsDisposed { get; private set; }

    /// <summary>Makes this game the current one of the calling thread until the scope is disposed.</summary>
    public Scope Enter()
    {
        var scope = new Scope(current);
        current = this;
        return scope;
    }

    /// <summary>The game's one object of class <typeparamref name="T"/>, made on first use.</summary>
    public T Get<T>() where T : class, new()
    {
        int slot = Slot<T>.Index;
        object?[] known = services;
        return slot < known.Length && known[slot] is { } service ? (T)service : Make<T>(slot);
    }

    /// <summary>The game's object of class <typeparamref name="T"/>, or none when it was never made or set.</summary>
    public T? Find<T>() where T : class
    {
        int slot = Slot<T>.Index;
        object?[] known = services;
        return slot < known.Length ? (T?)known[slot] : null;
    }

    /// <summary>Puts an object in the place of class <typeparamref name="T"/>; none clears the place.</summary>
    public void Set<T>(T? service) where T : class
    {
        lock (creationOrder)
        {
            Place(Slot<T>.Index, service);
        }
    }

    /// <summary>Ends the game: its disposable objects are disposed, newest first.</summary>
    public void Dispose()
    {
        if (IsDisposed)
        {
            return;
        }

        IsDisposed = true;
        using (Enter())
        {
            for (int i = creationOrder.Count - 1; i >= 0; i--)
            {
                // One that fails must not keep the others from saving what they hold.
                if (creationOrder[i] is IDisposable service)
                {
                    EngineLog.Guard(service.Dispose);
                }
            }
        }

        creationOrder.Clear();
        services = [];
    }

    private T Make<T>(int slot) where T : class, new()
    {
        lock (creationOrder)
        {
            if (slot < services.Length && services[slot] is { } made)
            {
                return (T)made;
            }
        }

        var service = new T();
        lock (creationOrder)
        {
            // The constructor, or another thread, may have filled the place meanwhile: the first one stays.
            if (slot < services.Length && services[slot] is { } made)
            {
                return (T)made;
            }

            Place(slot, service);
            return service;
        }
    }

    private void Place(int slot, object? service)
    {
        object?[] known = services;
        if (slot >= known.Length)
        {
            Array.Resize(ref known, Math.Max(slot + 1, known.Length * 2));
        }

        if (known[slot] is { } old)
        {
            creationOrder.Remove(old);
        }

        known[slot] = service;
        if (service is not null)
        {
            creationOrder.Add(service);
        }

        services = known;
    }

    public readonly struct Scope : IDisposable
    {
        private readonly GameContext? previous;

        internal Scope(GameContext? previous) => this.previous = previous;

        public void Dispose() => current = previous;
    }

    // Class numbers are given once per process and never change: not state of any game.
    private static class SlotCounter
    {
        private static int count;

        public static int Next() => Interlocked.Increment(ref count) - 1;
    }

    [SuppressMessage("Design", "CA1000", Justification = "One number a class.")]
    private static class Slot<T>
    {
        public static readonly int Index = SlotCounter.Next();
    }
}
