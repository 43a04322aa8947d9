namespace Dusmere.Game;

/// <summary>The kind of a routine that waits in a <see cref="RoutineQueue"/>; lower ones run first.</summary>
public enum ActionType
{
    ExitBattle = 0,
    GraveToDeck = 1,
    DissolveCard = 5,
    PlayerDrawCard = 10,
    EnemyDrawCard = 25,
    PrayEffect = 30,
    CardEffect = 40,
    EnemySwitchTurn = 50,
    EffectExitBattle = 95,
    EndTurnDrawCard = 100,
    EndTurnLogicSwitch = 110,
    SelectiveDraw = 120,
    SelectDiscardNonCost = 140,
    DiscardAfterDraw = 150,
    LateDraw = 200,
    CheckForCadrsToPlay = 250,
    RefreshAfterDissolve = 275,
    PlayCard = 300,
    PlayerStart2Real = 400,
    StartTurnSteal = 500,
    StartTurnLogicSwitch = 510,
}
