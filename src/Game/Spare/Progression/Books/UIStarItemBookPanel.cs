/*
 * Supplies the star items for a paged book, eight to a page: ShowEntry fills a cell from an
 * entry's id and unlock state, and ShowItemView fills the detail view from an id alone.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Item;

/// <summary>The paged book of what the heroes' boxes hold.</summary>
public sealed class UIStarItemBookPanel : PagedBookPanel
{
    public StarItemBookView Item { get; set; } = null!;

    public Label itemName { get; set; } = null!;

    public Label TextItemDescription { get; set; } = null!;

    protected override BookType Type => BookType.StarItemBook;

    protected override int countItemOnePage => 8;

    protected override void ShowEntry(SceneObject cell, BookEntry entry) =>
        cell.Get<StarItemBookView>()!.ShowStarItem(Tables.GetItem(entry.Id)!, entry.IsUnlock);

    protected override void ShowItemView(int id)
    {
        var item = Tables.GetItem(id)!;
        // No unlock state arrives with the id, so the item is drawn as unlocked.
        Item.ShowStarItem(item, isUnlock: true);
        itemName.Text = ItemExtern.NameCH(item);
        TextItemDescription.Text = ItemPicture.Describe(item);
    }
}
