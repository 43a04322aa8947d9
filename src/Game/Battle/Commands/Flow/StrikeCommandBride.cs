namespace Dusmere.Game;

/// <summary>The monster is bought off. Only ever raised as an event, by the HUD's button.</summary>
public sealed class StrikeCommandBride(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf);
