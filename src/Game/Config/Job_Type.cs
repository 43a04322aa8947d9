namespace Dusmere.ProtoConfig;

/// <summary>The playable jobs; their names are parts of stored keys, texts and sprite names.</summary>
public enum Job_Type
{
    ChallengeJob = 0,
    Warrior = 1,
    Mage = 2,
    Samurai = 3,
    Priest = 4,
    Paladin = 5,
    Necromancer = 6,
    Robber = 7,
    Archer = 8,
    Elementalist = 9,
    Alchemist = 10,
}
