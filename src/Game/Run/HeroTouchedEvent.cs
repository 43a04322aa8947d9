namespace Dusmere.Game;

/// <summary>Something has happened to the hero that no window shows; the screen has sounds for it.</summary>
public sealed class HeroTouchedEvent(HeroTouch touch) : BaseEvent
{
    public HeroTouch Touch { get; } = touch;

    public static void Tell(HeroTouch touch) => EventCenter.instance.Raise(new HeroTouchedEvent(touch));
}

public enum HeroTouch
{
    /// <summary>A story has cost him life.</summary>
    Harm,

    /// <summary>He has more life.</summary>
    Heal,

    /// <summary>He has more mana, actions or cards in a fight.</summary>
    Strength,

    /// <summary>He has put a potion into his bag.</summary>
    Potion,

    /// <summary>His cards have become better.</summary>
    Cards,
}
