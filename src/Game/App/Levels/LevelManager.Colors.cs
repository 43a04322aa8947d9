/*
 * Writes the colours of one scene row into materials found by name. ChangeUiColor takes the row's
 * id from the current run and RecoverUiColor the campsite's; both end in ExecuteMatColor. That
 * method first goes through the Painted table, then through the text materials. Nothing here puts
 * colours back by itself, so coming home needs RecoverUiColor.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

// Every floor has colours of its own. Panels and texts draw with shared materials (Styles.xml), so changing those recolours them all.
public sealed partial class LevelManager
{
    /// <summary>
    /// Id of a scene row, used just like a floor's secene.
    /// </summary>
    private const int CampsiteColors = 4;

    /// <summary>
    /// Each entry names a material, the property to set and the function that picks the colour from
    /// a row. The table holds no colours itself, so it serves every floor. OutLineSoft is the one
    /// entry that uses _Color.
    /// </summary>
    private static readonly (string Material, string Property, Func<exploreSecene, Color> Color)[] Painted =
    [
        ("MainColorShade", "_ColorX", SceneDataExtern.GetThisSceneMainUiColor),
        ("MainColorNoShade", "_ColorX", SceneDataExtern.GetThisSceneMainUiColor),
        ("MainColorAlphaBg", "_ColorX", SceneDataExtern.GetThisSceneMainAlphaColor),
        ("MainColorAlphaItemBg", "_ColorX", static row => SceneDataExtern.Read(row.AlphaColorItem)),
        ("1", "_ColorX", static row => SceneDataExtern.Read(row.Color1)),
        ("2", "_ColorX", static row => SceneDataExtern.Read(row.Color2)),
        ("3", "_ColorX", static row => SceneDataExtern.Read(row.Color3)),
        ("DeckShadeMat", "_ColorX", SceneDataExtern.GetThisSceneMainUiColor),
        ("SubColorShade", "_ColorX", SceneDataExtern.GetThisSceneUiSubColor),
        ("SubColorNoShade", "_ColorX", SceneDataExtern.GetThisSceneUiSubColor),
        ("OutlineShade", "_ColorX", static row => SceneDataExtern.Read(row.OutlineColor)),
        ("OutLineSoft", "_Color", static row => SceneDataExtern.Read(row.OutlineColor)),
        ("OutlineDeck", "_ColorX", static row => SceneDataExtern.Read(row.OutlineColor)),
        ("BattleVictoryOutline", "_ColorX", static row => SceneDataExtern.Read(row.OutlineColor)),
    ];

    /// <summary>Paints the interface in the colours of the current floor.</summary>
    public void ChangeUiColor()
    {
        // Outside a run there is no floor, and the present colours stay.
        if (PlayerData.Instance.currentDung is { } floor)
        {
            ExecuteMatColor(floor.secene);
        }
    }

    /// <summary>Puts the campsite's colours back.</summary>
    public void RecoverUiColor() => ExecuteMatColor(CampsiteColors);

    public void ExecuteMatColor(int sceneId)
    {
        // An unknown id returns before anything is written, so the interface is not left half
        // repainted.
        if (ConfigureManager.Instance.GetExploreSecene(sceneId) is not { } row)
        {
            return;
        }

        foreach ((string name, string property, var color) in Painted)
        {
            // A material that is not found is passed over, and the others are still painted.
            Materials.Current.Find("Materials/" + name)?.SetColor(property, color(row));
        }

        foreach (var text in Materials.Current.In("Fonts & Materials/"))
        {
            if (text.Name.Contains("AutoColor", StringComparison.Ordinal))
            {
                // The longer name contains the shorter, so the test above lets both kinds in and
                // this one parts them: AutoColorTurnOppo gets the dim colour, other AutoColor
                // names the bright one.
                bool isOpposite = text.Name.Contains("AutoColorTurnOppo", StringComparison.Ordinal);
                text.SetColor("_FaceColor", isOpposite ? row.GetThisSceneTextDimColor() : row.GetThisSceneTextBrightColor());
            }
        }
    }
}
