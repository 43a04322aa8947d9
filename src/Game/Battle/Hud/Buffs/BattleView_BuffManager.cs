namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>Makes the signs of buffs, for the rows under the fighters and for the list of talents.</summary>
public static class BattleView_BuffManager
{
    private const string path_UIBuffItem = "Battle/Hud/BuffItem";

    /// <summary>Whether the buff has a sign at all; some work unseen.</summary>
    public static bool HasIcon(Buff row) => row.buffIcon is not (null or "" or StringExtend.EmptyCell);

    public static BattleUI_BuffIcon CreateBuffIcon(Buff row, int layer, SceneObject panel)
    {
        var made = UIExtern.AddPrefabChild(panel, Templates.Current.Find(path_UIBuffItem)!);
        UIExtern.SetLayer(made, panel.Layer);
        var icon = made.Get<BattleUI_BuffIcon>()!;
        icon.Bind(row);
        icon.RefreshBuffLayer(layer);
        return icon;
    }

    /// <summary>The buff acts.</summary>
    public static void AnimateBuffIcon(BattleUI_BuffIcon icon) => icon.IconImage.Object.Jolt(0.7f);
}
