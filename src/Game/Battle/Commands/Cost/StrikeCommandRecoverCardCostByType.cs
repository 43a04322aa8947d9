namespace Dusmere.Game;

/// <summary>Cards of a type cost what the table says again.</summary>
public sealed class StrikeCommandRecoverCardCostByType(bool isPlayer, bool isTargetSelf, int cardType)
    : StrikeCommandChangeCosts(isPlayer, isTargetSelf)
{
    protected override void Change(BattleData_Role target) => target.RecoverAllCardCostByType(cardType);

    protected override bool IsMeant(BattleData_Card card) => card.Type == cardType;
}
