namespace Dusmere.Game;

/// <summary>A backup has been restored: what the running game holds is out of date, and none of it is stored any more.</summary>
public sealed class CloseSaveOnDestroy : BaseEvent;
