namespace Dusmere.Game;

using System.Diagnostics.CodeAnalysis;
using Dusmere.Engine;

/// <summary>A plain manager object of which each game has one, made on first use.</summary>
[SuppressMessage("Design", "CA1000", Justification = "One instance a class is the point.")]
public abstract class Singleton<T> : ISingleton where T : Singleton<T>, new()
{
    public static T Instance
    {
        get
        {
            var game = GameContext.Current;
            return game.Find<T>() ?? Create(game);
        }
    }

    public bool delayDestroy { get; set; }

    /// <summary>Forgets the instance; the next request makes a new one.</summary>
    public virtual void Destroy() => GameContext.Current.Set<T>(null);

    public override string ToString() => GetType().DisplayName();

    private static T Create(GameContext game)
    {
        var made = game.Get<T>();
        Singleton.AddSingleton(made);
        return made;
    }
}
