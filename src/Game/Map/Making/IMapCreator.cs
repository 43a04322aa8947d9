namespace Dusmere.Data.MapCreate;

using Dusmere.QellData;

/// <summary>Makes the map of the floor in play, when the hero first comes to it.</summary>
public interface IMapCreator
{
    Mapdata GenerateMap();
}
