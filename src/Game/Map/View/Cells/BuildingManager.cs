namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Finds the cut-out of a kind of building.</summary>
public static class BuildingManager
{
    private const string path = "Units/Buildings/";

    /// <summary>The two lists of kinds differ in their numbers, and in one name.</summary>
    public static Template? GetBuild(GridType kind) =>
        GetBuild(kind == GridType.RamdomBuild ? BuildingType.RandomEventBuilding : Enum.Parse<BuildingType>(kind.ToString()));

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
