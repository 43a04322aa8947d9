/*
 * Hands out the map already held by the first chapter of the tutorial's job data, instead of
 * building one.
 */
namespace Dusmere.Data.MapCreate;

using Dusmere.Game;
using Dusmere.Guide;
using Dusmere.QellData;

/// <summary>The tutorial brings its own map.</summary>
public sealed class GuideMapCreator : IMapCreator
{
    public Mapdata GenerateMap()
    {
        Debug.Log("Guide: GuideManagerCreator GenerateMap");
        return GuideManager.Instance.Data!._job!._chapters[0].mapData!;
    }
}
