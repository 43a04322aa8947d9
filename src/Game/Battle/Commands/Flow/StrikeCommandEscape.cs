namespace Dusmere.Game;

/// <summary>The fight ends as an escape, once the stage has reached this command.</summary>
public sealed class StrikeCommandEscape(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf);
