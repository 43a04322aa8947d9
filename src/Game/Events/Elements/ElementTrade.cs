namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

/// <summary>Two elements for one of a kind that is not among them. The dark is neither given nor received.</summary>
public readonly record struct ElementTrade(ElementType First, ElementType Second, ElementType Target)
{
    public static readonly IReadOnlyList<ElementType> Kinds = [ElementType.Fire, ElementType.Ice, ElementType.Electrical];

    public static readonly IReadOnlyList<ElementTrade> All =
    [
        .. from first in Kinds
           from second in Kinds
           from target in Kinds
           where first <= second && target != first && target != second
           select new ElementTrade(first, second, target),
    ];

    /// <summary>Its three elements as digits: what an <see cref="Answer"/> calls it.</summary>
    public int Id => ((int)First * 100) + ((int)Second * 10) + (int)Target;

    public Elements Cost => ElementsExtern.SumElements(ElementsExtern.Of(First, 1), ElementsExtern.Of(Second, 1));
}
