namespace Dusmere.Game;

/// <summary>A card on offer; a tap on the card itself shows it large.</summary>
public sealed class ChoseCardItem : OfferRow
{
    public CardItem thisCarditem { get; set; } = null!;

    public ChoseCardItem InitCard(int id)
    {
        thisCarditem.ShowWithLight(id);
        return this;
    }
}
