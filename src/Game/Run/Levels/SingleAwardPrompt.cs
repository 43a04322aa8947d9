namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>The level has only this one award left to offer.</summary>
public sealed class SingleAwardPrompt(Lvlup data) : LevelAwardPrompt(data);
