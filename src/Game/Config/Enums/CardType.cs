namespace Dusmere.ProtoConfig;

/// <summary>What kind of card a card is.</summary>
public enum CardType
{
    Attack = 0,
    Magic = 1,
    Mana = 2,
    Counter = 3,
    Equipment = 4,
    Prayer = 5,
    Action = 6,
    Curse = 7,
    Skill = 8,
    Item = 9,
    Wish = 10,
}
