namespace Dusmere.Game;

/// <summary>Cards of an id cost what the table says again.</summary>
public sealed class StrikeCommandRecoverCardCostById(bool isPlayer, bool isTargetSelf, int cardId)
    : StrikeCommandChangeCosts(isPlayer, isTargetSelf)
{
    protected override void Change(BattleData_Role target) => target.RecoverAllCardCostById(cardId);

    protected override bool IsMeant(BattleData_Card card) => card.config.id == cardId;
}
