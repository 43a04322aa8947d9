namespace Dusmere.ProtoConfig;

/// <summary>Classes of goods that are not card classes.</summary>
public enum cardFunction
{
    Staff = 0,
    Rune = 59,
    Meteor = 67,
    Card = 68,
    Equip = 69,
}
