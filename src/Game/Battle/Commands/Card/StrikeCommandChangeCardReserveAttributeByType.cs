namespace Dusmere.Game;

/// <summary>Hand cards of a type stay in the hand at the end of the turn, or no longer do.</summary>
public sealed class StrikeCommandChangeCardReserveAttributeByType(bool isPlayer, bool isTargetSelf, int cardType, bool isReserved)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    protected override bool IsSkippedInPreview => true;

    public override void DealData(BattleDataCenter dataCenter) =>
        TargetRole(dataCenter).ChangeHandCardReserveAttributeByType(cardType, isReserved);
}
