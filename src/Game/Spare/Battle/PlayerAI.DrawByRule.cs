namespace Dusmere.Game;

public sealed partial class PlayerAI
{
    /// <summary>Draws a round's cards as <see cref="AIRule"/> says.</summary>
    public void DrawCardOnRound() => DrawByRule(AIRule.Instance.ePlayerShuffleType, RoleData.heroData.cardNum, isShuffleDeck: false);
}
