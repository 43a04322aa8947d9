namespace Dusmere.Game;

/// <summary>Discards by the layers of a buff, which stay.</summary>
public sealed class StrikeCommandDiscardCardByBuff(
    bool isPlayer, bool isTargetSelf, int buffId, float buffLayerToDiscard, BattleData_Role buffRole)
    : StrikeCommandDiscardByLayers(isPlayer, isTargetSelf, buffId, buffLayerToDiscard, buffRole, isSpending: false);
