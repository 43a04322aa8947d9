namespace Dusmere.Game;

/// <summary>What automated test runs have set, and the two places at which every battle calls on them.</summary>
public sealed class TestConfigManager : Singleton<TestConfigManager>
{
    /// <summary>The kill-enemy cheat.</summary>
    public bool IsOpenKillEnemy { get; set; }

    /// <summary>Sees the player's role before its deck is shuffled. The deck stays as the run has made it.</summary>
    public void ReplacePlayerDeckCard(BattleData_Role player)
    {
    }

    /// <summary>The battle trace's turn to print.</summary>
    public void TimUp(Timer t) => LogBattle.timUp(t);
}
