namespace Dusmere.Game;

/// <summary>A draw found no card.</summary>
public sealed class StrikeCommandDrawCardNoCardInternal(bool isSpecialCard, bool isPlayer, bool isTargetSelf)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    /// <summary>The text that says so.</summary>
    public string Key { get; } = isSpecialCard ? "DontHasThisCard" : "DontHasCard";
}
