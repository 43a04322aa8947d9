namespace Dusmere.Game;

/// <summary>What a rune or star level adds to a hero's start; <see cref="BuffManaager"/> knows their names in the tables.</summary>
public enum JobIncrementKind
{
    MaxHP = 0,
    MaxMana = 1,
    MaxAP = 2,
    DrawCard = 3,
    InitGold = 4,
    MaxDizziness = 5,
    CopyCard = 6,
}
