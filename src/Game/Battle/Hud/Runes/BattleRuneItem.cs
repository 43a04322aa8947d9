/*
 * Builds a rune's icon from a template under a given parent, with its picture and hint texts taken
 * from the rune's row. Both the battle's rune strip and the properties window make their icons
 * through it.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>One rune in a battle; it explains itself under the pointer.</summary>
public sealed class BattleRuneItem : Component, IInterfaceElement
{
    private const string path_BattleRuneItem = "Battle/Hud/RuneItem";

    public Image Icon { get; set; } = null!;

    public HudHint Hint { get; set; } = null!;

    /// <summary>
    /// An empty row until CreateRuneObj sets it; the rune strip compares acting numbers with it to
    /// find the icon that must jump.
    /// </summary>
    public Rune Row { get; private set; } = new();

    public static BattleRuneItem CreateRuneObj(Rune rune, SceneObject parent)
    {
        var made = UIExtern.AddPrefabChild(parent, Templates.Current.Find(path_BattleRuneItem)!);
        UIExtern.SetLayer(made, parent.Layer);
        made.Name = $"{rune.ID}";
        var item = made.Get<BattleRuneItem>()!;
        item.Row = rune;
        item.Icon.Sprite = FightingRunes.Picture(rune);
        (item.Hint.TitleKey, item.Hint.TextKey) = (rune.name, rune.description);
        return item;
    }
}
