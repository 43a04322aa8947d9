namespace Dusmere.Game;

/// <summary>The kinds of places at which a card is seen.</summary>
public enum CardLocation
{
    Deck = 0,
    Hand = 1,
    Grave = 2,
    ExileZone = 4,
    SelectCardZone = 5,
    DisplayZone = 6,
    DetailZone = 7,
    CreateZone = 8,
    KeyCardFuseZone = 9,
}
