namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A level's only award, shown large.</summary>
[TemplatePath("PopWindow/LevelUpPanelWhenAwardNumIsOne")]
[ShowsPrompts(typeof(SingleAwardPrompt))]
public sealed class UIPlayerUpdateAwardSpecial : UIPlayerUpdateAward;
