namespace Dusmere.Game;

public sealed class StrikeCommandHasCrit(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf);
