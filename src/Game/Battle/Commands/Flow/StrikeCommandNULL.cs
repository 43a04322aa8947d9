namespace Dusmere.Game;

/// <summary>Stands for a function that does nothing, so that its intention still counts as raised.</summary>
public sealed class StrikeCommandNULL(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf);
