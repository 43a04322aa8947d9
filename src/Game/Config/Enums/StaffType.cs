/*
 * Numbers the kinds of gift from 0, so a value that was never set reads as gold.
 */
namespace Dusmere.ProtoConfig;

/// <summary>What an award or a medicine gives.</summary>
public enum StaffType
{
    gold = 0,
    hp = 1,
    mana = 2,
    action = 3,
    equipSlot = 4,
    exp = 5,
    maxhp = 6,
    handCount = 7,
    Skill = 8,
    UpgradeCard = 9,
    DeleteCard = 10,
    CopyCard = 11,
    hpPerCent = 12,
    maxhpPercent = 13,
    Medicine = 14,
    Rune = 15,
}
