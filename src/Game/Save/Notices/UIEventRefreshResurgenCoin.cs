namespace Dusmere.Game;

/// <summary>The account's number of resurgence coins has changed.</summary>
public sealed class UIEventRefreshResurgenCoin : BaseEvent;
