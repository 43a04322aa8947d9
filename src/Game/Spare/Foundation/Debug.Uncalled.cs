/*
 * Lists the public instance members of an object in the log, between two banner lines, fields
 * before properties. Dump finds the members by reflection and hands LogMember a delegate for each,
 * so that the value is read inside its try block. A getter that throws therefore costs only its
 * own value, not the rest of the list.
 */
namespace Dusmere.Game;

using System;
using System.Reflection;
using Dusmere.Engine;

public static partial class Debug
{
    /// <summary>Logs every public field and property of an object.</summary>
    public static void Dump(object? thing)
    {
        if (!Logger.Enable || thing is null)
        {
            return;
        }

        var type = thing.GetType();
        string banner = "----------------------------------------- < "
            + type.DisplayName() + " > -----------------------------------------";
        Log(banner);
        foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance))
        {
            LogMember("Field", field.Name, field.FieldType, () => field.GetValue(thing));
        }

        foreach (var property in type.GetProperties(BindingFlags.Public | BindingFlags.Instance))
        {
            // Indexers need arguments, so they can't be read this way.
            if (property.CanRead && property.GetIndexParameters().Length == 0)
            {
                LogMember("Property", property.Name, property.PropertyType, () => property.GetValue(thing));
            }
        }

        Log(banner);
    }

    private static void LogMember(string what, string name, Type type, Func<object?> read)
    {
        string value;
        try
        {
            value = Text(read());
        }
        catch (TargetInvocationException failure)
        {
            // Reflection wraps what a getter throws; the inner message names the real cause.
            value = failure.InnerException?.Message ?? failure.Message;
        }

        Log(what + " : " + name + "\t\t\t| Type : " + type.DisplayName() + "\t\t\t| Value : " + value);
    }
}
