namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The paged book of cards. A card is read with what it does now and after its upgrade.</summary>
public sealed class UICardBookPanel : PagedBookPanel
{
    public CardItem itemCard { get; set; } = null!;

    public Label TextLvLBefore { get; set; } = null!;

    public Label TextLvLAfter { get; set; } = null!;

    protected override BookType Type => BookType.DeckBook;

    protected override int countItemOnePage => 12;

    protected override void ShowEntry(SceneObject cell, BookEntry entry)
    {
        var card = cell.Need<CardItem>("CardRoot/Card");
        if (entry.IsUnlock)
        {
            card.ShowCard(entry.Id);
        }
        else
        {
            card.ShowLock(entry.Id, needLockDes: true, HideDes: false);
        }
    }

    protected override void ShowItemView(int id)
    {
        int next = Tables.GetNewCard(id)!.nextLvCard;
        bool hasUpgrade = Tables.GetAllCard()!.ContainsKey(next);
        TextLvLAfter.Object.Parent!.SetActive(hasUpgrade);
        TextLvLAfter.Text = hasUpgrade ? Read(next) : "";
        TextLvLBefore.Text = Read(id);
    }

    // The card's face knows best how its text is set.
    private string Read(int id)
    {
        itemCard.ShowCard(id);
        return itemCard._description.Text;
    }
}
