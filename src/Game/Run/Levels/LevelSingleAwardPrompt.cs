namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>A level with only one award, which is shown in a way of its own.</summary>
public sealed class LevelSingleAwardPrompt(Lvlup data) : LevelAwardPrompt(data);
