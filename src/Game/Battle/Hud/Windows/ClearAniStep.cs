namespace Dusmere.Game;

/// <summary>The steps of the victory's window; a click ends the one that moves.</summary>
public enum ClearAniStep
{
    StartPlay = 0,
    PlayingExpAni = 1,
    PlayingExpAniOver = 2,
    PlayingMeteorAni = 3,
    AllAniIsOver = 4,
}
