namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>
/// A row of <see cref="Houses.All"/>: what the map, its maker, the slip over a cell and the simulated players know of a house.
/// The compiler asks for every answer, also where it is "none".
/// </summary>
/// <param name="Kind">What stands in the map's cell.</param>
/// <param name="Building">The same house in the tables, which count otherwise.</param>
/// <param name="Use">What a simulated player goes in for.</param>
/// <param name="Sound">Greets the hero with the slip over the house; without a sound there is no slip.</param>
/// <param name="Letter">Stands for the house on floors that are drawn by hand; none for one that is never drawn there.</param>
public sealed record House(GridType Kind, BuildingType Building, HouseUse Use, string? Sound, char? Letter)
{
    /// <summary>Where the floors' numbers of it come from; none when no chapter plans it.</summary>
    public required HouseColumns? Columns { get; init; }

    /// <summary>Adds to a floor's number of them and gives the sum; none when a floor's record doesn't count them.</summary>
    public required Func<Dungeon, int, int>? Count { get; init; }

    /// <summary>Draws what it offers, once, when the cell is made; it is told which stories other houses have already.</summary>
    public required Action<GridData, List<int>>? Stock { get; init; }

    /// <summary>What it asks; none when it asks nothing.</summary>
    public required Func<GridData, Prompt>? Prompt { get; init; }

    /// <summary>What happens at the door, where that is more than the prompt.</summary>
    public Action<GridData>? Enter { get; init; }
}
