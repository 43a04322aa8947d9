namespace Dusmere.Game;

/// <summary>The moments at which a run asks the advertising manager for a butterfly.</summary>
public enum CheckButterFlyType
{
    FirstEnterChapter = 1,
    AfterBattle = 2,
    PassDungeon = 3,
}
