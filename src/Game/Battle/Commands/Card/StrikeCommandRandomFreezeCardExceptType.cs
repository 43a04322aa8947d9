namespace Dusmere.Game;

/// <summary>Freezes random hand cards of all types but one.</summary>
public sealed class StrikeCommandRandomFreezeCardExceptType(bool isPlayer, bool isTargetSelf, int num, int round, int cardType)
    : StrikeCommandRandomBanExceptType(isPlayer, isTargetSelf, num, round, cardType)
{
    protected override void Ban(BattleData_Card card, int turns) => card.FrozenCount = card.IsOwedTurn ? card.FrozenCount : turns;
}
