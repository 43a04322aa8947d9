namespace Dusmere.Game;

/// <summary>The lasting currencies. A job's meteors have the job's number plus 2.</summary>
public enum CurrencyType
{
    CommonMeteor = 0,
    DarkMeteor = 1,
    SkinStamps = 2,
    JobMeteorWarrior = 3,
    JobMeteorMage = 4,
    JobMeteorSamurai = 5,
    JobMeteorPriest = 6,
    JobMeteorPaladin = 7,
    JobMeteorNecromancer = 8,
    JobMeteorRobber = 9,
    JobMeteorArcher = 10,
    JobMeteorElementalist = 11,
    JobMeteorAlchemist = 12,
}
