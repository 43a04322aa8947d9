namespace Dusmere.Game;

/// <summary>A hero looks different now: the campsite, when it is open, rebuilds its figure.</summary>
public sealed class UIEventUpdateAppearence : BaseEvent;
