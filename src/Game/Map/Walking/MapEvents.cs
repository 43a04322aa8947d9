namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>The hero may not walk for now: something is being shown.</summary>
public sealed class MapEventCloseAgent : BaseEvent;

public sealed class MapEventOpenAgent : BaseEvent;

/// <summary>A way was found that ends on this cell.</summary>
public sealed class OnGeneratePath(GridData node) : BaseEvent
{
    public GridData Node { get; } = node;
}

public sealed class OnArriveExploreNode(GridData node) : BaseEvent
{
    public GridData Node { get; } = node;
}

/// <summary>The step onto this cell has cost the hero a point of life.</summary>
public sealed class MapEventHeroBled(GridData node) : BaseEvent
{
    public GridData Node { get; } = node;
}

/// <summary>Another boss has taken the place of the floor's.</summary>
public sealed class MapEventBossChanged : BaseEvent;
