namespace Dusmere.Game;

/// <summary>An effect that makes copies of cards. A card that holds one can't be chosen to be copied.</summary>
public interface ICopiesCards;
