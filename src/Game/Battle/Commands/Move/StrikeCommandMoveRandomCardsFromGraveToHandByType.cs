namespace Dusmere.Game;

public sealed class StrikeCommandMoveRandomCardsFromGraveToHandByType(bool isPlayer, bool isTargetSelf, int type, int num)
    : StrikeCommandMoveFromGrave(isPlayer, isTargetSelf, num)
{
    protected override bool IsMeant(BattleData_Card card) => card.Type == type;
}
