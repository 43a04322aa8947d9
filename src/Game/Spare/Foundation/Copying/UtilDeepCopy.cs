namespace Dusmere.Game;

using System;
using System.IO;
using System.Reflection;
using System.Xml.Serialization;

/// <summary>
/// Independent copies of whole graphs of records, and their form as text. Only classes marked with
/// <see cref="StoredRecordAttribute"/> take part, so a text from outside can't create any other object.
/// </summary>
public static class UtilDeepCopy
{
    public static string Serialize<T>(T? obj) => Convert.ToBase64String(Write(obj).ToArray());

    /// <summary>Reads a text back; anything that is not a sound graph with a <typeparamref name="T"/> at its root fails.</summary>
    public static T? Deserialize<T>(string aContent) => Read<T>(new MemoryStream(Convert.FromBase64String(aContent)));

    /// <summary>A copy of the same shape: what was one object along two paths is one object in the copy.</summary>
    public static T? DeepCopyByBin<T>(T? obj)
    {
        var stream = Write(obj);
        stream.Position = 0;
        return Read<T>(stream);
    }

    /// <summary>Copies field by field. For trees only; what can't be copied stays as the class's constructor sets it.</summary>
    public static T DeepCopyByReflect<T>(T obj) => (T)CopyByReflect(obj!);

    /// <summary>Copies public fields and properties only.</summary>
    public static T? DeepCopyByXml<T>(T obj)
    {
        var serializer = new XmlSerializer(typeof(T));
        using var stream = new MemoryStream();
        serializer.Serialize(stream, obj);
        stream.Position = 0;
        return (T?)serializer.Deserialize(stream);
    }

    private static MemoryStream Write<T>(T? obj)
    {
        var stream = new MemoryStream();
        new RecordWriter(stream).Write(obj, typeof(T));
        return stream;
    }

    private static T? Read<T>(MemoryStream stream) => (T?)new RecordReader(stream, AssemblyOf(typeof(T))).Read(typeof(T));

    // The records of a list are those of its items.
    private static Assembly AssemblyOf(Type root) => root.IsGenericType ? AssemblyOf(root.GenericTypeArguments[^1]) : root.Assembly;

    private static object CopyByReflect(object source)
    {
        var type = source.GetType();
        if (source is string || type.IsValueType)
        {
            return source;
        }

        // Lists keep their items in an array: without it a copied list would claim items that it doesn't have.
        if (source is Array items)
        {
            var copies = (Array)items.Clone();
            for (int i = 0; i < copies.Length && copies.Rank == 1; i++)
            {
                copies.SetValue(items.GetValue(i) is { } item ? CopyByReflect(item) : null, i);
            }

            return copies;
        }

        object copy = Activator.CreateInstance(type, nonPublic: true)!;
        foreach (var field in RecordClass.FieldsOf(type))
        {
            try
            {
                if (field.GetValue(source) is { } value)
                {
                    field.SetValue(copy, CopyByReflect(value));
                }
            }
            catch (Exception failure) when (failure is MissingMethodException or MemberAccessException or TargetInvocationException)
            {
                // The field keeps what the constructor gave it.
            }
        }

        return copy;
    }
}
