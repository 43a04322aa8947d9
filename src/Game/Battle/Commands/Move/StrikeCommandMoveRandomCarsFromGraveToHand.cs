namespace Dusmere.Game;

public sealed class StrikeCommandMoveRandomCarsFromGraveToHand(bool isPlayer, bool isTargetSelf, int num) : StrikeCommandMoveFromGrave(isPlayer, isTargetSelf, num);
