namespace Dusmere.Game;

/// <summary>A house has given life; the screen has a sound for it.</summary>
public sealed class HouseHealedEvent : BaseEvent;
