namespace Dusmere.Game;

/// <summary>The storyteller himself, before the tutorial begins. Only his button leads on.</summary>
[TemplatePath("PopWindow/UIPopupOneButtonForGuide")]
public sealed class UIOneButtonTipForGuide : UIOneButtonTipWndPro;
