namespace Dusmere.Game;

/// <summary>The target's whole hand goes to its grave.</summary>
public sealed class StrikeCommandDiscardAll(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        if (target.HandNum > 0)
        {
            dataCenter.Events.Raise(new BattleEventRecordDiscardCard(target.cardHands[^1]));
        }

        target.AllHandToGrave();
        AnnounceMove(dataCenter);
    }
}
