namespace Dusmere.Game;

using System;
using System.Collections.Generic;

public abstract partial class MessageModel
{
    /// <summary>The type's key, or -1 for a foreign type.</summary>
    public int GetKeyImpl(Type type) => keys.GetValueOrDefault(type, -1);

    /// <summary>An unknown key writes nothing.</summary>
    public void Serialize(int key, object value, WireWriter writer)
    {
        if (key < 0 || key >= types.Length)
        {
            return;
        }

        if (value.GetType() != types[key].Type)
        {
            throw new InvalidOperationException("Unexpected sub-type: " + value.GetType().FullName);
        }

        if (value is IMessage message)
        {
            message.Write(writer);
        }
        else
        {
            writer.WriteInt32(1, Convert.ToInt32(value));
        }
    }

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
