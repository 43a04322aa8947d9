namespace Dusmere.Game;

/// <summary>Random grave cards of a type come to the hand, as far as it has room.</summary>
public sealed class StrikeCommandMoveRandomCardsFromGraveToHandByType(bool isPlayer, bool isTargetSelf, int type, int num)
    : StrikeCommandMoveFromGrave(isPlayer, isTargetSelf, num)
{
    protected override bool IsMeant(BattleData_Card card) => card.Type == type;
}
