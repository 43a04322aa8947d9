namespace Dusmere.Game;

/// <summary>What automated test runs have set.</summary>
public sealed class TestConfigManager : Singleton<TestConfigManager>
{
    /// <summary>The kill-enemy cheat.</summary>
    public bool IsOpenKillEnemy { get; set; }
}
