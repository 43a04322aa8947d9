namespace Dusmere.Game;

using System;
using System.Globalization;

/// <summary>Reads one parameter of a function entry in the form that the function wants.</summary>
internal static class FunctionParameter
{
    public static T Read<T>(ParameterText text, int index)
    {
        if (typeof(T) == typeof(ParameterText))
        {
            return (T)(object)text;
        }

        string piece = text[index].Trim();
        if (typeof(T) == typeof(string))
        {
            return (T)(object)piece;
        }

        // A single number must be one; of two parameters an unreadable one counts 0.
        if (typeof(T) == typeof(float))
        {
            return (T)(object)(text.Count == 1 ? float.Parse(piece, NumberStyles.Float, CultureInfo.InvariantCulture) : piece.ToFloat());
        }

        return typeof(T) == typeof(int)
            ? (T)(object)(text.Count == 1 ? int.Parse(piece, NumberStyles.Integer, CultureInfo.InvariantCulture) : piece.ToInt())
            : throw new NotSupportedException($"A function can't take a parameter of class {typeof(T).Name}.");
    }
}
