/*
 * Replaces the Move step of its base so that the drawn cards go under the deck.
 */
namespace Dusmere.Game;

/// <summary>Random grave cards go under the deck.</summary>
public sealed class StrikeCommandMoveRandomCardsFromGraveToDeckBottom(bool isPlayer, bool isTargetSelf, int num)
    : StrikeCommandMoveFromGrave(isPlayer, isTargetSelf, num)
{
    protected override bool Move(BattleData_Card card)
    {
        Role.GraveToDeckBottom(card);
        // Lists each drawn card in Sendto.
        return true;
    }
}
