namespace Dusmere.Game;

/// <summary>Layers by the cards of one type. Zones: 0 hand, 1 deck, 2 grave, any other all three.</summary>
public sealed class StrikeCommandAddBuffByCardType(
    bool isPlayer, bool isTargetSelf, int buffID, int cardType, float pect, int pos, bool isPlayersCards)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        int count = dataCenter.GetTargetRole(isPlayersCards).FindCardNumByType(cardType, pos);
        if (count > 0)
        {
            Give(dataCenter, buffID, (int)(pect * count));
        }
    }
}
