namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

// Every floor has colours of its own. Panels and texts draw with shared materials, so changing those recolours them all.
public sealed partial class LevelManager
{
    private const int CampsiteColors = 4;

    private static readonly (string Material, string Property, Func<exploreSecene, string?> Cell)[] Painted =
    [
        ("MainColorShade", "_ColorX", static row => row.UIColor),
        ("MainColorNoShade", "_ColorX", static row => row.UIColor),
        ("MainColorAlphaBg", "_ColorX", static row => row.AlphaColorMain),
        ("MainColorAlphaItemBg", "_ColorX", static row => row.AlphaColorItem),
        ("1", "_ColorX", static row => row.Color1),
        ("2", "_ColorX", static row => row.Color2),
        ("3", "_ColorX", static row => row.Color3),
        ("DeckShadeMat", "_ColorX", static row => row.UIColor),
        ("SubColorShade", "_ColorX", static row => row.SubColor),
        ("SubColorNoShade", "_ColorX", static row => row.SubColor),
        ("OutlineShade", "_ColorX", static row => row.OutlineColor),
        ("OutLineSoft", "_Color", static row => row.OutlineColor),
        ("OutlineDeck", "_ColorX", static row => row.OutlineColor),
        ("BattleVictoryOutline", "_ColorX", static row => row.OutlineColor),
    ];

    /// <summary>Paints the interface in the colours of the current floor.</summary>
    public void ChangeUiColor()
    {
        if (PlayerData.Instance.currentDung is { } floor)
        {
            ExecuteMatColor(floor.secene);
        }
    }

    /// <summary>Puts the campsite's colours back.</summary>
    public void RecoverUiColor() => ExecuteMatColor(CampsiteColors);

    public void ExecuteMatColor(int sceneId)
    {
        if (ConfigureManager.Instance.GetExploreSecene(sceneId) is not { } row)
        {
            return;
        }

        foreach ((string name, string property, var cell) in Painted)
        {
            Materials.Current.Find("Materials/" + name)?.SetColor(property, (cell(row) ?? "").GetColor());
        }

        foreach (var text in Materials.Current.In("Fonts & Materials/"))
        {
            if (text.Name.Contains("AutoColor", StringComparison.Ordinal))
            {
                bool isOpposite = text.Name.Contains("AutoColorTurnOppo", StringComparison.Ordinal);
                text.SetColor("_FaceColor", ((isOpposite ? row.UIColor : row.TextMatColor) ?? "").GetColor());
            }
        }
    }
}
