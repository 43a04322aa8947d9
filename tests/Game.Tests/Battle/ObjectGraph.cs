namespace Dusmere.Game.Tests;

using System;
using System.Collections;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Reflection;
using System.Text;

/// <summary>
/// Writes everything that can be reached from an object, private fields included, as a text: two texts are equal when
/// nothing has changed.
/// </summary>
internal sealed class ObjectGraph(Func<FieldInfo, bool> isIgnored)
{
    private readonly Dictionary<object, int> numbers = new(ReferenceEqualityComparer.Instance);
    private readonly StringBuilder text = new();

    public string Describe(object root)
    {
        Write("", root);
        return text.ToString();
    }

    private static IEnumerable<FieldInfo> FieldsOf(Type? type)
    {
        for (; type is not null && type != typeof(object); type = type.BaseType)
        {
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                yield return field;
            }
        }
    }

    private void Write(string path, object? value)
    {
        switch (value)
        {
            case null:
                return;
            case string or Delegate:
                text.AppendLine(CultureInfo.InvariantCulture, $"{path} = {value}");
                return;
            case ValueType when value.GetType().IsPrimitive || value.GetType().IsEnum:
                text.AppendLine(CultureInfo.InvariantCulture, $"{path} = {value}");
                return;
        }

        if (value is not ValueType)
        {
            if (numbers.TryGetValue(value, out int known))
            {
                text.AppendLine(CultureInfo.InvariantCulture, $"{path} = #{known}");
                return;
            }

            numbers.Add(value, numbers.Count);
        }

        if (value is IEnumerable items)
        {
            int i = 0;
            foreach (object? item in items.Cast<object?>().ToList())
            {
                Write($"{path}[{i++}]", item);
            }

            return;
        }

        if (value.GetType().Namespace?.StartsWith("System", StringComparison.Ordinal) == true)
        {
            return;
        }

        foreach (var field in FieldsOf(value.GetType()))
        {
            if (!isIgnored(field))
            {
                Write(path + "." + field.Name, field.GetValue(value));
            }
        }
    }
}
