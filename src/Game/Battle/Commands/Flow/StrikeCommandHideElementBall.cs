namespace Dusmere.Game;

public sealed class StrikeCommandHideElementBall(bool isPlayer, bool isTargetSelf) : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf);
