namespace Dusmere.Game;

/// <summary>
/// Layers by a buff of the acting role's opposite times a number that the acting card keeps; without a card that counts as 1.
/// </summary>
public sealed class StrikeCommandBuffEnemyAddBuffByCardValue(
    bool isPlayer, bool isTargetSelf, int cardIndex, int targetbuffId, int checkbuffId, float multipleNum)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        if (ActionRole(dataCenter).oppositeRole.getRolesBuff(checkbuffId) is { } measured)
        {
            Give(
                dataCenter, targetbuffId,
                (int)(multipleNum * (CardBelongTo?.SavedValue[cardIndex] ?? 1) * measured.layer),
                measured.fromIntention);
        }
    }
}
