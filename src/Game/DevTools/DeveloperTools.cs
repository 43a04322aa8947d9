namespace Dusmere.Game;

/// <summary>What developers have switched on for this start of the program.</summary>
public sealed class DeveloperTools : Singleton<DeveloperTools>
{
    /// <summary>Screens show the ways into the developer panels, and developer keys act.</summary>
    public bool IsOn { get; set; }

    /// <summary>Logging stays on after start-up.</summary>
    public bool KeepLogging { get; set; }

    /// <summary>The battle's kill-enemy cheat.</summary>
    public bool IsOpenKillEnemy { get; set; }
}
