namespace Dusmere.Game;

/// <summary>Random grave cards come to the hand, as far as it has room.</summary>
public sealed class StrikeCommandMoveRandomCarsFromGraveToHand(bool isPlayer, bool isTargetSelf, int num)
    : StrikeCommandMoveFromGrave(isPlayer, isTargetSelf, num);
