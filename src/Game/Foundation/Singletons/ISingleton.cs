namespace Dusmere.Game;

/// <summary>An object of which a game has one, entered in the registry <see cref="Singleton"/>.</summary>
public interface ISingleton
{
    /// <summary>Which of the two teardown calls releases this object.</summary>
    bool delayDestroy { get; set; }

    void Destroy();
}
