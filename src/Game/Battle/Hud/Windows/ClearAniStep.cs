namespace Dusmere.Game;

/// <summary>The steps of the victory's window; a click leads from one to the next.</summary>
public enum ClearAniStep
{
    StartPlay = 0,
    PlayingExpAni = 1,
    PlayingExpAniOver = 2,
    PlayingMeteorAni = 3,
    AllAniIsOver = 4,
}
