/*
 * Leads from a cell's kind to a template in two lookups: the house names the building type, and
 * that type's config row names the model under the path. Where a step finds nothing, the result is
 * null.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Finds the cut-out of a kind of building.</summary>
public static class BuildingManager
{
    private const string path = "Units/Buildings/";

    /// <summary>
    /// A kind without a house gives null with no log entry.
    /// </summary>
    public static Template? GetBuild(GridType kind) => Houses.Of(kind) is { } house ? GetBuild(house.Building) : null;

    public static Template? GetBuild(BuildingType kind)
    {
        if (ConfigureManager.Instance.GetBuild(kind) is not { } row)
        {
            Debug.LogErrorFormat("building type[{0}] not found!", kind);
            return null;
        }

        var template = Templates.Current.Find(path + row.model);
        if (template is null)
        {
            Debug.LogErrorFormat("building prefab [{0}] not found!", path + row.model);
        }

        return template;
    }
}
