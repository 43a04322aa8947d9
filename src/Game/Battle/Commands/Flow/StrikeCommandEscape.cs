namespace Dusmere.Game;

public sealed class StrikeCommandEscape(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf);
