namespace Dusmere.Game;

/// <summary>The monster speaks, in a bubble of the HUD.</summary>
public sealed class StrikeCommandBubble(bool isPlayer, bool isTargetSelf, string textKey, string soundKey, int level)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public string TextKey { get; } = textKey;

    public string SoundKey { get; } = soundKey;

    /// <summary>Decides how long the bubble stays.</summary>
    public int Level { get; } = level;
}
