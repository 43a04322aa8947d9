namespace Dusmere.Game;

/// <summary>A card is done: the monster's controller and the view go on with the next.</summary>
public sealed class StrikeCommandIntentionFinish(IntentionFrom? intentionFrom, BattleData_Role role)
    : BaseBattleStrikeCommand(role.isPlayer, true)
{
    public IntentionFrom? finishIntentionFrom { get; } = intentionFrom;

    public override void DealData(BattleDataCenter dataCenter) => dataCenter.BattleInfo.currentPlayingCard = null;
}
