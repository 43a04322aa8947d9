namespace Dusmere.Game;

/// <summary>The parts of a run's rank score.</summary>
public enum NewScoreType
{
    KillMonster = 0,
    KillEliteMonster = 1,
    KillBoss = 2,
    KillBrokenBoss = 3,
    LimitTurnNumWin = 4,
    LimitHpDecreaseWin = 5,
    EquipNum = 6,
    RuneNum = 7,
}
