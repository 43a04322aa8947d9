/*
 * Builds one row for each item from MapBonuses when the window starts, owned ones first, as they
 * come from there. Each row is a copy of the item template, and its parts are found by path, so
 * the names in the prefab must match those used here.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Item;

/// <summary>Lists the items that add buildings to the maps; those not yet owned lie in shadow.</summary>
[TemplatePath("Zhucaidan/UIAddBuild")]
public sealed class UIAddBuild : PopupWindow
{
    private static readonly Color ColorPurple = Color.Parse("7A599C");
    private static readonly Color ColorPink = Color.Parse("D0BCFD");

    public UIAddBuild() => isOpaque = false;

    public SceneObject container { get; set; } = null!;

    public SceneObject item { get; set; } = null!;

    protected override void OnStarted()
    {
        foreach (var (bonus, isOwned) in MapBonuses.All())
        {
            var row = UIExtern.AddPrefabChild(container, item, needRestScale: true);
            row.Name = $"Bonus{bonus.id}";
            row.Need<Image>("Icon").Sprite = ItemExtern.GetMiddleSprite(bonus);
            row.Need<Label>("BG_Name/doc").Text = ItemExtern.NameCH(bonus);
            row.Need<Label>("BG/doc").Text = ItemExtern.GetDesc(bonus);
            // This label marks what is still missing, so it is hidden on owned rows.
            row.Need<Label>("BG/unget").Object.SetActive(!isOwned);
            // Only missing items are recoloured; owned rows keep the template's colours.
            if (!isOwned)
            {
                row.Need<Image>("BG").Color = row.Need<Image>("BG_Name").Color = ColorPurple;
                row.Need<Label>("BG/doc").Color = ColorPink;
            }
        }
    }
}
