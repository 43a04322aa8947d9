namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>
/// Announces that some game data changed. Handlers get the value raised and its arguments, read by position.
/// </summary>
public sealed class DataChangeBroadcast : Singleton<DataChangeBroadcast>
{
    // Chains are replaced on every change, so that a raise can walk the one it started with.
    private readonly Dictionary<DataChangeType, OnDataChanged[]> messageEventTable = [];

    public delegate void OnDataChanged(DataChangeType type, object[] objs);

    /// <summary>Adds the handler at the end; one that subscribes twice is called twice.</summary>
    public void Subscribe(DataChangeType type, OnDataChanged handler) => messageEventTable[type] = [.. Chain(type), handler];

    /// <summary>Takes away the last occurrence of the handler.</summary>
    public void Unsubscribe(DataChangeType type, OnDataChanged handler) => messageEventTable[type] = Without(Chain(type), handler);

    /// <summary>Calls the handlers in order. One whose owner has left the scene without a word is dropped instead.</summary>
    public void RaiseEvent(DataChangeType type, params object[] objs)
    {
        var chain = Chain(type);
        if (Array.Exists(chain, IsDead))
        {
            messageEventTable[type] = chain = Array.FindAll(chain, handler => !IsDead(handler));
            Debug.LogError("DataChangeType == " + type + ": target is null");
        }

        foreach (var handler in chain)
        {
            handler(type, objs);
        }
    }

    private static bool IsDead(OnDataChanged handler) => handler.Target is IDestroyable { IsDestroyed: true };

    private static OnDataChanged[] Without(OnDataChanged[] chain, OnDataChanged handler)
    {
        int place = Array.LastIndexOf(chain, handler);
        return place < 0 ? chain : [.. chain.AsSpan(0, place), .. chain.AsSpan(place + 1)];
    }

    private OnDataChanged[] Chain(DataChangeType type) => messageEventTable.TryGetValue(type, out var chain) ? chain : [];
}
