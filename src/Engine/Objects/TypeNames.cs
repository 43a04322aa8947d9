namespace Dusmere.Engine;

using System;

/// <summary>Class names as logs and object names show them: without the program's own outer namespaces.</summary>
public static class TypeNames
{
    public static string DisplayName(this Type type)
    {
        string name = type.FullName ?? type.Name;
        foreach (string outer in (ReadOnlySpan<string>)["Dusmere.Game.", "Dusmere.Engine.", "Dusmere."])
        {
            if (name.StartsWith(outer, StringComparison.Ordinal))
            {
                return name[outer.Length..];
            }
        }

        return name;
    }
}
