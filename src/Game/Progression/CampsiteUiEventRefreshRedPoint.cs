namespace Dusmere.Game;

/// <summary>A reward has become due or was claimed: the campsite redraws its red dots.</summary>
public sealed class CampsiteUiEventRefreshRedPoint : BaseEvent;
