namespace Dusmere.Game;

/// <summary>Marks a hit as critical, for the conditions that ask.</summary>
public sealed class StrikeCommandHasCrit(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf);
