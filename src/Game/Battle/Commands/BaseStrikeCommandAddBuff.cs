namespace Dusmere.Game;

/// <summary>Base of the commands that give or take buffs.</summary>
public abstract class BaseStrikeCommandAddBuff(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf);
