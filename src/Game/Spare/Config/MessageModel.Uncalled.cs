/*
 * Writes one value by the type registered for its key, either as a nested message or as a plain
 * number.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;

public abstract partial class MessageModel
{
    /// <summary>An unknown key writes nothing.</summary>
    public void Serialize(int key, object value, WireWriter writer)
    {
        if (key < 0 || key >= types.Length)
        {
            return;
        }

        // The type must be exactly the registered one: a derived class is refused too. A null
        // value throws already at GetType.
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
            // An enum is written as its number; a value beyond the range of int throws.
            writer.WriteInt32(1, Convert.ToInt32(value));
        }
    }
}
