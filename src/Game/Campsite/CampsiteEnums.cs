namespace Dusmere.Game;

/// <summary>The buildings of the camp; the numbers are stored.</summary>
public enum CampsiteBuildType
{
    Altar = 0,
    Library = 1,
    Businessman = 2,
    Cenotaph = 3,
    Treasure = 4,
    Challenges = 5,
    Npc = 6,
    AD = 7,
    DailyTask = 8,
}

public enum CampsiteBuildStateType
{
    Lock = 0,
    Unlock = 1,
    Arrive = 2,
    Leave = 3,
    Interacting = 4,
    Idle = 5,
    LockIdle = 6,
}

/// <summary>States of a building's animator; each also switches groups of particles.</summary>
public enum BuildAniType
{
    LockIdle = 0,
    UnLocking = 1,
    UnlockIdle = 2,
    BeVisited = 3,
    FinishVisit = 4,
}
