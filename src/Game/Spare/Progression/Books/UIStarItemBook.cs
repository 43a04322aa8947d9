/*
 * Lists star items as cells and describes the picked one. Showing a tab picks its first entry, and
 * a pick goes through ShowStarItemDesc, so that picture, name and text change together.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Item;

/// <summary>The library's book of what the boxes hold, for which no cover stands on the desk.</summary>
[TemplatePath("PopWindow/UIStarBoxBook")]
public sealed class UIStarItemBook : UIHandBookPanelBase
{
    public SceneObject DescPart { get; set; } = null!;

    public StarItemBookView DescItem { get; set; } = null!;

    public Label NameText { get; set; } = null!;

    public Label DescText { get; set; } = null!;

    public override BookType Type => BookType.StarItemBook;

    protected override void ShowEntry(SceneObject cell, BookEntry entry) =>
        cell.Need<StarItemBookView>("Item").ShowStarItem(Tables.GetItem(entry.Id)!, entry.IsUnlock);

    protected override void OnTabShown()
    {
        // An empty tab hides the description, which would otherwise keep the item picked before.
        DescPart.SetActive(Entries.Count > 0);
        if (Entries is [var first, ..])
        {
            Pick(first);
        }
    }

    protected override void Pick(BookEntry entry) => ShowStarItemDesc(Tables.GetItem(entry.Id)!, entry.IsUnlock);

    private void ShowStarItemDesc(ProtoConfig.Item item, bool isUnlock)
    {
        DescItem.ShowStarItem(item, isUnlock);
        NameText.Text = ItemExtern.NameCH(item);
        // A locked item still gives its name, but its description is replaced by the text under
        // UILock.
        DescText.Text = isUnlock ? ItemPicture.Describe(item) : Text("UILock");
    }
}
