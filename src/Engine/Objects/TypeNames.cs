namespace Dusmere.Engine;

using System;

/// <summary>Full names as the game prints them: its own outer namespaces are left out.</summary>
public static class TypeNames
{
    public static string Of(Type type)
    {
        string name = type.FullName ?? type.Name;
        foreach (string outer in (ReadOnlySpan<string>)["Dusmere.Game.", "Dusmere."])
        {
            if (name.StartsWith(outer, StringComparison.Ordinal))
            {
                return name[outer.Length..];
            }
        }

        return name;
    }
}
