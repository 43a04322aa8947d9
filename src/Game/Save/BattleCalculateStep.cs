namespace Dusmere.QellData;

/// <summary>Steps of the settlement after a battle, in the order in which they run; stored as their numbers.</summary>
public enum BattleCalculateStep
{
    CalculateBasicData = 0,
    CalculateSelectCard = 1,
    CalculateJobExtra = 2,
    CalculateDeleteCard = 3,
    CalculateGetKeyCard = 5,
    CalculateEnd = 4,
}
