namespace Dusmere.Game;

/// <summary>Hand cards of an id stay in the hand at the end of the turn, or no longer do.</summary>
public sealed class StrikeCommandChangeCardReserveAttributeById(bool isPlayer, bool isTargetSelf, int cardId, bool isReserved)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    protected override bool IsSkippedInPreview => true;

    public override void DealData(BattleDataCenter dataCenter) =>
        TargetRole(dataCenter).ChangeHandCardReserveAttributeById(cardId, isReserved);
}
