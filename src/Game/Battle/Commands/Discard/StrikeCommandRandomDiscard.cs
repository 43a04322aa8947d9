namespace Dusmere.Game;

public sealed class StrikeCommandRandomDiscard(bool isPlayer, bool isTargetSelf, int num) : StrikeCommandDiscardBase(isPlayer, isTargetSelf)
{
    public int Num { get; } = num;

    /// <summary>A stun took the cards: the HUD's stun panel shows them.</summary>
    public bool isStunned { get; private set; }

    public override void DealData(BattleDataCenter dataCenter)
    {
        isStunned = IntentionBelongTo is { IsBuffIntention: true, Definition.Timing: ETiming.AfterStunned };
        for (int i = 0; i < Num && TargetRole(dataCenter).RandomHandCard() is { } card; i++)
        {
            Discard(dataCenter, [card]);
            dataCenter.Events.Raise(new BattleEventRecordDiscardCard(card));
            AnnounceMove(dataCenter);
        }
    }
}
