namespace Dusmere.Game;

/// <summary>Discards by the layers of a buff, which are spent by it.</summary>
public sealed class StrikeCommandDiscardCardReplaceBuff(
    bool isPlayer, bool isTargetSelf, int buffId, float buffLayerToDiscard, BattleData_Role buffRole)
    : StrikeCommandDiscardByLayers(isPlayer, isTargetSelf, buffId, buffLayerToDiscard, buffRole, isSpending: true);
