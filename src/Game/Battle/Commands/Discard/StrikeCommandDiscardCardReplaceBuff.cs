namespace Dusmere.Game;

public sealed class StrikeCommandDiscardCardReplaceBuff(bool isPlayer, bool isTargetSelf, int buffId, float buffLayerToDiscard, BattleData_Role buffRole)
    : StrikeCommandDiscardByLayers(isPlayer, isTargetSelf, buffId, buffLayerToDiscard, buffRole, isSpending: true);
