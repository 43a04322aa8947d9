namespace Dusmere.Game;

/// <summary>The player's identity has just been verified.</summary>
public sealed class CampsiteUIEventRefreshCertificationShopTipButton : BaseEvent;
