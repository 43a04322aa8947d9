namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>What the rules of a floor and its pictures both have to reach.</summary>
public sealed class TheOnlyGameManager : RefSingleton<TheOnlyGameManager>
{
    /// <summary>The boss on the map, or the door that has taken its place.</summary>
    public SceneObject? bossObject { get; set; }

    public SceneObject? bossEffect { get; set; }
}
