namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>What developers have switched on for this start of the program.</summary>
public sealed class DeveloperTools : Singleton<DeveloperTools>
{
    /// <summary>Screens show the ways into the developer panels, and developer keys act. Set by the option "--developer".</summary>
    public bool IsOn { get; set; } = StartOptions.Current["developer"] is not null;
}
