/*
 * Adds, subtracts, reads and builds amounts of the four elements; sums and differences both go
 * through Combine, which applies one rule to each element and returns a new Elements.
 */
namespace Dusmere.Game;

using System;
using Dusmere.QellData;

/// <summary>Reckoning with the four elements. The records given stay as they are.</summary>
public static class ElementsExtern
{
    public static Elements SumElements(Elements a, Elements b) => Combine(a, b, static (x, y) => x + y);

    /// <summary>
    /// The result may fall below zero: 2 Fire less 5 gives -3.
    /// </summary>
    public static Elements DecreaseElements(Elements a, Elements b) => Combine(a, b, static (x, y) => x - y);

    /// <summary>
    /// None and values outside the enum count as 0.
    /// </summary>
    public static int Count(this Elements elements, ElementType type) => type switch
    {
        ElementType.Fire => elements.Fire,
        ElementType.Ice => elements.Ice,
        ElementType.Electrical => elements.Electrical,
        ElementType.Dark => elements.Dark,
        _ => 0,
    };

    /// <summary>So many of one element.</summary>
    public static Elements Of(ElementType type, int count) => new()
    {
        Fire = type == ElementType.Fire ? count : 0,
        Ice = type == ElementType.Ice ? count : 0,
        Electrical = type == ElementType.Electrical ? count : 0,
        Dark = type == ElementType.Dark ? count : 0,
    };

    /// <summary>
    /// A further element must be added here, in Count and in Of alike, or its amount is lost.
    /// </summary>
    internal static Elements Combine(Elements a, Elements b, Func<int, int, int> rule) => new()
    {
        Fire = rule(a.Fire, b.Fire),
        Ice = rule(a.Ice, b.Ice),
        Electrical = rule(a.Electrical, b.Electrical),
        Dark = rule(a.Dark, b.Dark),
    };
}
