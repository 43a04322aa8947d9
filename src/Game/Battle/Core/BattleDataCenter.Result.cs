namespace Dusmere.Game;

// The ends of a battle. What each of them leaves to the run is the run's own affair.
public sealed partial class BattleDataCenter
{
    /// <summary>A role has died.</summary>
    public void ProcessBattleResult(bool isWin) => new Spoils(this).EndFight(isWin);

    public void ProcessBattleEscape() => new Spoils(this).EndByEscape();

    /// <summary>The monster is bought off.</summary>
    public void ProcessBattleBride() => new Spoils(this).EndByBribe();

    /// <summary>For a revival.</summary>
    internal void BackToRunBeforeBattle() => new Spoils(this).Forget();
}
