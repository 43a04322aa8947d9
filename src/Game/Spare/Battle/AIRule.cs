namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>When the grave goes back into the deck, for the other way of drawing a round's cards. The turn loop doesn't draw so.</summary>
public sealed class AIRule
{
    public enum EShuffleType
    {
        EveryRoundEnd = 0,
        OnDeckEmpty = 1,
    }

    public static AIRule Instance => GameContext.Current.Get<AIRule>();

    public EShuffleType ePlayerShuffleType { get; set; }

    public EShuffleType eMonsterShuffleType { get; set; }
}
