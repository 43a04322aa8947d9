namespace Dusmere.Game;

/// <summary>A box has given something twice, and star dust comes back for it.</summary>
public sealed class StarBoxEventPlayReturnStarDustAni : BaseEvent;
