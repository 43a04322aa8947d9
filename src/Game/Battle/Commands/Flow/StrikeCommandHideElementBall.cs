namespace Dusmere.Game;

/// <summary>Tells the view to hide the ball of elements.</summary>
public sealed class StrikeCommandHideElementBall(bool isPlayer, bool isTargetSelf) : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf);
