namespace Dusmere.Game;

/// <summary>Layers by another buff times a number that the acting card keeps; without a card the number counts as 1.</summary>
public sealed class StrikeCommandBuffAddBuffByCardValue(
    bool isPlayer, bool isTargetSelf, int cardIndex, int targetbuffId, int checkbuffId, float multipleNum, bool isEnemysBuff)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        var role = ActionRole(dataCenter);
        if ((isEnemysBuff ? role.oppositeRole : role).getRolesBuff(checkbuffId) is { } measured)
        {
            float ratio = multipleNum * (CardBelongTo?.SavedValue[cardIndex] ?? 1);
            Give(dataCenter, targetbuffId, (int)(ratio * measured.layer));
        }
    }
}
