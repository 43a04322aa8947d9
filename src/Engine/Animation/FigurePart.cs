namespace Dusmere.Engine;

using System.Numerics;

/// <summary>A piece of card that turns about a joint. Places are those of the whole drawing, y down.</summary>
internal sealed class FigurePart
{
    public required string Name { get; init; }

    /// <summary>The joint that carries it: 0 is the whole figure, others count the parts from 1.</summary>
    public required int Parent { get; init; }

    public required Vector2 Joint { get; init; }

    /// <summary>Upper left corner of its picture in the whole drawing.</summary>
    public required Vector2 Corner { get; init; }

    /// <summary>How much further its picture reaches in another look: on either side, and above.</summary>
    public Vector2 Room { get; init; }

    public required string Set { get; init; }

    public required string Sprite { get; init; }

    public required int Order { get; init; }

    /// <summary>Seen only while a clip gives it an alpha: the lids of a sleeper.</summary>
    public bool IsHidden { get; init; }
}
