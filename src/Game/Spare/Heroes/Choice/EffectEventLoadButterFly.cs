namespace Dusmere.Game;

/// <summary>Sends a swarm of butterflies to the hero on the stage.</summary>
public sealed class EffectEventLoadButterFly : BaseEvent;
