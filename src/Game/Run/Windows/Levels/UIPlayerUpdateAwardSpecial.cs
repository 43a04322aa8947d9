namespace Dusmere.Game;

/// <summary>A level's only award, shown large.</summary>
[TemplatePath("PopWindow/LevelUpPanelWhenAwardNumIsOne")]
public sealed class UIPlayerUpdateAwardSpecial : LevelAwardWindow<SingleAwardPrompt>;
