namespace Dusmere.Game;

/// <summary>A card to play, or else a skill or potion to use.</summary>
public readonly record struct BattleMove(BattleData_Card? Card, BattleData_Skill? Skill = null);
