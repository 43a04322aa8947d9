namespace Dusmere.Game;

/// <summary>
/// A card is done: <see cref="BattleViewManager_Cards"/> takes it off the table, and <see cref="MonsterAI"/> plays its next one.
/// </summary>
public sealed class StrikeCommandIntentionFinish(IntentionFrom? intentionFrom, BattleData_Role role)
    : BaseBattleStrikeCommand(role.isPlayer, true)
{
    public IntentionFrom? finishIntentionFrom { get; } = intentionFrom;

    public override void DealData(BattleDataCenter dataCenter) => dataCenter.BattleInfo.currentPlayingCard = null;
}
