namespace Dusmere.Game;

/// <summary>What automated test runs have set, and what the battle asks of them.</summary>
public sealed partial class TestConfigManager : Singleton<TestConfigManager>
{
    /// <summary>The kill-enemy cheat.</summary>
    public bool IsOpenKillEnemy { get; set; }

    /// <summary>The print step of the battle's log.</summary>
    public void TimUp(Timer t) => LogBattle.timUp(t);
}
