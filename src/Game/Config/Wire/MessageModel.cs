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

    /// <summary>The type's key, or -1 for a foreign type.</summary>
    public int GetKeyImpl(Type type) => keys.GetValueOrDefault(type, -1);

    /// <summary>Reads into <paramref name="value"/> or, without one, into a new record; an unknown key gives none.</summary>
    public object? Deserialize(int key, object? value, WireReader reader)
    {
        if (key < 0 || key >= types.Length)
        {
            return null;
        }

        if (types[key].Create is { } create)
        {
            var message = (IMessage?)value ?? create();
            message.Read(reader);
            return message;
        }

        while (reader.NextField())
        {
            value = Enum.ToObject(types[key].Type, reader.ReadInt32());
        }

        return value ?? Enum.ToObject(types[key].Type, 0);
    }
}

/// <summary>A record type, or an enumeration, which has no maker.</summary>
public sealed record MessageType(Type Type, Func<IMessage>? Create);
