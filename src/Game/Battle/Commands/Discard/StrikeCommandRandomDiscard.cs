namespace Dusmere.Game;

using System.Linq;

/// <summary>Discards random hand cards.</summary>
public sealed class StrikeCommandRandomDiscard(bool isPlayer, bool isTargetSelf, int num) : StrikeCommandDiscardBase(isPlayer, isTargetSelf)
{
    public int Num { get; } = num;

    /// <summary>A stun took the cards: the HUD's stun panel shows them.</summary>
    public bool isStunned { get; private set; }

    protected override void MoveCards(BattleDataCenter dataCenter)
    {
        // A preview must not draw on chance. Where the whole hand goes, chance has nothing to decide.
        bool isPreview = dataCenter.IsPreviewingFace;
        if (isPreview && Num < Role.HandNum)
        {
            return;
        }

        isStunned = IntentionBelongTo is { IsBuffIntention: true, Definition.Timing: ETiming.AfterStunned };
        for (int i = 0; i < Num && (isPreview ? Role.cardHands.LastOrDefault() : Role.RandomHandCard()) is { } card; i++)
        {
            Discard([card]);
            dataCenter.Events.Raise(new BattleEventRecordDiscardCard(card));
            AnnounceMove(dataCenter);
        }
    }
}
