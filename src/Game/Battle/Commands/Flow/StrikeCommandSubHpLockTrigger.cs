namespace Dusmere.Game;

/// <summary>A limit on the loss of HP was used up.</summary>
public sealed class StrikeCommandSubHpLockTrigger(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf);
