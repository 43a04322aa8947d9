namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

public static partial class QellExternsion
{
    public static string GetWatchAdIcon() => GetIcon("WatchAD");

    public static Color GetFloatColor(this float[]? floatColor) =>
        floatColor is [var red, var green, var blue, var alpha] ? new Color(red, green, blue, alpha) : Color.White;

    public static void SetFloatColor(this float[]? floatColor, Color color)
    {
        if (floatColor is { Length: 4 })
        {
            (floatColor[0], floatColor[1], floatColor[2], floatColor[3]) = (color.R, color.G, color.B, color.A);
        }
    }

    public static bool True(this int value) => value != 0;

    public static bool IsTrue(this int value) => value != 0;

    /// <summary>Whether the number stands for "no upper limit".</summary>
    public static bool IsMax(this int value) => value == int.MaxValue;

    /// <summary>Whether the number stands for "no lower limit".</summary>
    public static bool IsMin(this int value) => value == int.MinValue;

    public static bool IsHasNaN(this Vector3 v) => float.IsNaN(v.X) || float.IsNaN(v.Y) || float.IsNaN(v.Z);

    public static LinkedListNode<int> GetAt(this LinkedList<int> t, int index)
    {
        var node = t.First!;
        for (int i = 0; i < index; i++)
        {
            node = node.Next!;
        }

        return node;
    }

    /// <summary>How many free places (0) follow one another from here; -1 when this one is taken.</summary>
    public static int GetEmptyBlockLength(this LinkedList<int> t, int startingIndex)
    {
        int length = CountFrom(t.GetAt(startingIndex), free: true);
        return length == 0 ? -1 : length;
    }

    /// <summary>How many taken places lie between here and the next free one.</summary>
    public static int FindNextOpen(this LinkedList<int> t, int startingIndex) => CountFrom(t.GetAt(startingIndex), free: false);

    /// <summary>Writes a value into a block of places, at least into the first.</summary>
    public static void SetAt(this LinkedList<int> t, int start, int length, int value)
    {
        var node = t.GetAt(start);
        do
        {
            node.Value = value;
            node = node.Next;
            length--;
        }
        while (length > 0 && node is not null);
    }

    /// <summary>The height of the first picture on an object or below it, in the object's own scale; 0 without one.</summary>
    public static float FindModelHeight(this SceneObject go) => (go.GetBelow<Visual>()?.Bounds.Height ?? 0) * go.LocalScale.Y;

    /// <summary>Hides a floating text and takes it from its parent.</summary>
    public static void SetBackFalse(this Component tmp)
    {
        tmp.Object.SetActive(false);
        tmp.Object.SetParent(null);
    }

    private static int CountFrom(LinkedListNode<int>? node, bool free)
    {
        int count = 0;
        for (; node is not null && node.Value == 0 == free; node = node.Next)
        {
            count++;
        }

        return count;
    }
}
