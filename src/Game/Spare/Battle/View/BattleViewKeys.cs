namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>For developers: 4 on the keypad fades the monster, 8 puts the cards of both hands in their places without a movement.</summary>
public sealed class BattleViewKeys : Component, IFrameHook
{
    private const float FadedAlpha = 0.2f;

    public GamePlayerManager Table { get; set; } = null!;

    public void OnFrame()
    {
        var keys = DeveloperTools.Instance;
        if (keys.WentDown(Key.Keypad4))
        {
            BattleView_FightScene.Instance?.EnemyAnimator?.Figure.Alpha = FadedAlpha;
        }

        if (keys.WentDown(Key.Keypad8))
        {
            PutInPlace(Table.PlayerZone._Hand);
            PutInPlace(Table.EnemyZone._Hand);
        }
    }

    private static void PutInPlace(BattleView_HandZone hand)
    {
        for (int i = 0; i < hand.Cards.Count; i++)
        {
            hand.Cards[i].CardTransform.Place(hand.PlaceOf(i), isFaceUp: hand.IsPlayer);
        }
    }
}
