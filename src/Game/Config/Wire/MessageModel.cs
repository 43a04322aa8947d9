namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>Gives a family of record types their type keys, and reads and writes records by key.</summary>
public abstract partial class MessageModel
{
    private readonly MessageType[] types;
    private readonly Dictionary<Type, int> keys;

    protected MessageModel(MessageType[] types)
    {
        this.types = types;
        keys = new Dictionary<Type, int>(types.Length);
        foreach (var type in types)
        {
            keys.Add(type.Type, keys.Count);
        }
    }
}

/// <summary>A record type, or an enumeration, which has no maker.</summary>
public sealed record MessageType(Type Type, Func<IMessage>? Create);
