namespace Dusmere.Game;

/// <summary>A level's awards as a list.</summary>
[TemplatePath("PopWindow/LevelUpPanelNew")]
public sealed class UIPlayerUpdateAward : LevelAwardWindow<LevelAwardPrompt>;
