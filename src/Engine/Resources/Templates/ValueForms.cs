/*
 * Chooses, by type, how a member's text is read in a template and how its value is carried over
 * when an object is copied. Make is called once per type through ValueForm<T>.Known, and the form
 * it gives is kept there for the whole process. Compile does the reading and the checks once and
 * returns a source, which is then run for each instance. Forms for lists, arrays and nullables
 * find the form of their inner type through Known again, so forms nest. Copy passes a map along,
 * so that references to objects and components can be led to their counterparts.
 */
namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Numerics;
using System.Reflection;

/// <summary>The ways in which values are written in templates, chosen by type.</summary>
internal static class ValueForms
{
    /// <summary>
    /// The order of the tests matters: exact types come before the general rules, and the first
    /// match decides. A type that matches none gives null, which Need later turns into a
    /// FormatException, but only once a text for it is compiled.
    /// </summary>
    public static object? Make(Type type)
    {
        if (type == typeof(string))
        {
            // A backslash followed by the letter n in the text becomes a real line break.
            return new TextForm<string>(static text => text.Replace("\\n", "\n", StringComparison.Ordinal));
        }

        if (type == typeof(Color))
        {
            // "$" and a name takes a colour from the current styles. It is looked up when the
            // template is compiled, so a compiled template keeps the colour found then.
            return new TextForm<Color>(static text => text.StartsWith('$') ? Styles.Current.Colour(text[1..]) : Color.Parse(text));
        }

        if (type == typeof(Curve))
        {
            return new TextForm<Curve?>(Curve.Parse);
        }

        if (type == typeof(Edges))
        {
            return new TextForm<Edges>(Edges.Parse);
        }

        if (type == typeof(Vector2))
        {
            return new TextForm<Vector2>(ReadVector2);
        }

        if (type == typeof(Vector3))
        {
            return new TextForm<Vector3>(ReadVector3);
        }

        if (type == typeof(SceneObject))
        {
            return new ObjectForm();
        }

        // Must stand before the interface rule below, which could otherwise take it for a
        // component and refuse template paths.
        if (type == typeof(ICopySource))
        {
            return new CopySourceForm();
        }

        if (Nullable.GetUnderlyingType(type) is { } inner)
        {
            return Of(typeof(NullableForm<>), inner);
        }

        if (type.IsEnum)
        {
            return Of(typeof(EnumForm<>), type);
        }

        if (type.IsArray)
        {
            return Of(typeof(ArrayForm<>), type.GetElementType()!);
        }

        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
        {
            return Of(typeof(ListForm<>), type.GetGenericArguments()[0]);
        }

        if (typeof(IAsset).IsAssignableFrom(type))
        {
            return Of(typeof(AssetForm<>), type);
        }

        // RecordForm makes its copies with new T(), so an authored type must be a class with a
        // public parameterless constructor. Otherwise MakeGenericType throws.
        if (type.IsDefined(typeof(AuthoredAttribute), false))
        {
            return Of(typeof(RecordForm<>), type);
        }

        // Interfaces count only when they are not generic and their namespace starts with Dusmere,
        // so one such as IDisposable gets no form.
        if (typeof(Component).IsAssignableFrom(type)
            || (type.IsInterface && !type.IsGenericType && type.Namespace?.StartsWith(nameof(Dusmere), StringComparison.Ordinal) == true))
        {
            return Of(typeof(ComponentForm<>), type);
        }

        return type.IsValueType && IsParsable(type) ? Of(typeof(ParsableForm<>), type) : null;
    }

    /// <summary>
    /// One number stands for both parts: 5 gives (5, 5).
    /// </summary>
    public static Vector2 ReadVector2(string text)
    {
        Span<float> parts = stackalloc float[2];
        return Edges.ReadNumbers(text, parts) switch
        {
            1 => new Vector2(parts[0]),
            2 => new Vector2(parts[0], parts[1]),
            _ => throw new FormatException($"\"{text}\" must be one or two numbers."),
        };
    }

    /// <summary>Two numbers leave z at 0, one stands for all three.</summary>
    public static Vector3 ReadVector3(string text)
    {
        Span<float> parts = stackalloc float[3];
        return Edges.ReadNumbers(text, parts) switch
        {
            1 => new Vector3(parts[0]),
            2 or 3 => new Vector3(parts[0], parts[1], parts[2]),
            _ => throw new FormatException($"\"{text}\" must be one to three numbers."),
        };
    }

    private static bool IsParsable(Type type) =>
        Array.Exists(type.GetInterfaces(), i => i.IsGenericType && i.GetGenericTypeDefinition() == typeof(IParsable<>));

    /// <summary>
    /// Closes a generic form over a type known only at run time. An exception from the form's
    /// constructor is unwrapped, so that the error names the form and type and keeps the real cause
    /// inside.
    /// </summary>
    private static object Of(Type form, Type of)
    {
        try
        {
            return Activator.CreateInstance(form.MakeGenericType(of), nonPublic: true)!;
        }
        catch (TargetInvocationException failure)
        {
            throw new InvalidOperationException($"{form.Name} of {of}", failure.InnerException);
        }
    }

    /// <summary>
    /// Reads the text once, at compile time, so a wrong text fails there and not when an instance
    /// is made. The source then gives that same value each time.
    /// </summary>
    private sealed class TextForm<T>(Func<string, T> read) : ValueForm<T>
    {
        public override ValueSource<T> Compile(string text, TemplateScope scope)
        {
            var value = read(text);
            return _ => value;
        }
    }

    private sealed class ParsableForm<T> : ValueForm<T> where T : IParsable<T>
    {
        public override ValueSource<T> Compile(string text, TemplateScope scope)
        {
            // The invariant culture keeps "1.5" the same number whatever the language of the
            // machine.
            if (!T.TryParse(text, CultureInfo.InvariantCulture, out var value))
            {
                throw new FormatException($"\"{text}\" is no {typeof(T).Name}.");
            }

            return _ => value;
        }
    }

    private sealed class EnumForm<T> : ValueForm<T> where T : struct, Enum
    {
        public override ValueSource<T> Compile(string text, TemplateScope scope)
        {
            // Case does not matter, and names joined by commas are combined into one value, as
            // flags need.
            if (!Enum.TryParse(text, ignoreCase: true, out T value))
            {
                throw new FormatException($"\"{text}\" is none of {string.Join(", ", Enum.GetNames<T>())}.");
            }

            return _ => value;
        }
    }

    private sealed class NullableForm<T> : ValueForm<T?> where T : struct
    {
        public override ValueSource<T?> Compile(string text, TemplateScope scope)
        {
            var source = Need<T>().Compile(text, scope);
            return instance => source(instance);
        }
    }

    /// <summary>
    /// The place is resolved to an index once. Each instance looks that index up among its own
    /// objects, so two copies never point at each other's.
    /// </summary>
    private sealed class ObjectForm : ValueForm<SceneObject?>
    {
        public override ValueSource<SceneObject?> Compile(string text, TemplateScope scope)
        {
            int node = scope.FindObject(text);
            return instance => instance.Objects[node];
        }

        public override SceneObject? Copy(SceneObject? value, CopyMap map) => map.Of(value);
    }

    private sealed class ComponentForm<T> : ValueForm<T?> where T : class
    {
        public override ValueSource<T?> Compile(string text, TemplateScope scope)
        {
            int component = scope.FindComponent(text, typeof(T));
            // The detour over object is needed because T may be an interface, to which the
            // compiler allows no direct cast here. FindComponent has already matched the type.
            return instance => (T)(object)instance.Components[component];
        }

        /// <summary>
        /// A member typed as an interface may hold something that is no component; that is handed
        /// over as it is.
        /// </summary>
        public override T? Copy(T? value, CopyMap map) => value is Component component ? map.Of(component) as T : value;
    }

    /// <summary>
    /// "@" means an object of the same template, anything else the path of another template. The
    /// path is checked at compile time, but the template is only fetched when an instance asks for
    /// it. In a copy, an object goes through the map and a template is shared.
    /// </summary>
    private sealed class CopySourceForm : ValueForm<ICopySource?>
    {
        public override ValueSource<ICopySource?> Compile(string text, TemplateScope scope)
        {
            if (text.StartsWith('@'))
            {
                int node = scope.FindObject(text);
                return instance => instance.Objects[node];
            }

            scope.NeedTemplate(text);
            return instance => instance.Templates.Find(text);
        }

        public override ICopySource? Copy(ICopySource? value, CopyMap map) => value is SceneObject target ? map.Of(target) : value;
    }

    private sealed class AssetForm<T> : ValueForm<T?> where T : class, IAsset
    {
        // Looked up at each use: what a name stands for may have been unloaded since the template was read.
        public override ValueSource<T?> Compile(string text, TemplateScope scope)
        {
            scope.NeedAsset<T>(text);
            // Without a finder for T the result is null, not an exception.
            return instance => instance.Templates.Assets<T>()?.Invoke(text);
        }
    }

    private sealed class RecordForm<T> : ValueForm<T> where T : class, new()
    {
        public override ValueSource<T> Compile(string text, TemplateScope scope) =>
            throw new FormatException("Write it as an element inside the component.");

        /// <summary>
        /// Makes a new record and copies its members with the same map, so original and copy do not
        /// share one record.
        /// </summary>
        public override T Copy(T value, CopyMap map)
        {
            if (value is null)
            {
                return value!;
            }

            var copy = new T();
            MemberSet.Of(typeof(T)).Copy(value, copy, map);
            return copy;
        }
    }

    private sealed class ListForm<T> : ValueForm<List<T>?>
    {
        public override ValueSource<List<T>?> Compile(string text, TemplateScope scope)
        {
            var items = Items<T>(text, scope);
            // The item sources are compiled once, but each run builds a new list, so instances do
            // not share it.
            return instance =>
            {
                var list = new List<T>(items.Length);
                foreach (var item in items)
                {
                    list.Add(item(instance));
                }

                return list;
            };
        }

        /// <summary>
        /// Items are copied one by one through their form. If their type has none, the very same
        /// list is handed over and stays shared.
        /// </summary>
        public override List<T>? Copy(List<T>? value, CopyMap map) =>
            value is null || ValueForm<T>.Known is not { } form ? value : value.ConvertAll(item => form.Copy(item, map));
    }

    private sealed class ArrayForm<T> : ValueForm<T[]?>
    {
        public override ValueSource<T[]?> Compile(string text, TemplateScope scope)
        {
            var items = Items<T>(text, scope);
            return instance => Array.ConvertAll(items, item => item(instance));
        }

        public override T[]? Copy(T[]? value, CopyMap map) =>
            value is null || ValueForm<T>.Known is not { } form ? value : Array.ConvertAll(value, item => form.Copy(item, map));
    }

    private static ValueForm<T> Need<T>() =>
        ValueForm<T>.Known ?? throw new FormatException($"A {typeof(T).Name} cannot be written in a template.");

    /// <summary>
    /// Splits at semicolons, trims, and drops empty pieces: "a; b;;c" gives three sources and an
    /// empty text gives none. An item can therefore be neither empty nor contain a semicolon.
    /// </summary>
    private static ValueSource<T>[] Items<T>(string text, TemplateScope scope)
    {
        var form = Need<T>();
        string[] items = text.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        return Array.ConvertAll(items, item => form.Compile(item, scope));
    }
}
