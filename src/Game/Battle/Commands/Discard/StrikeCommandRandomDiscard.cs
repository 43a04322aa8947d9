namespace Dusmere.Game;

using System.Linq;

/// <summary>Discards random hand cards.</summary>
public sealed class StrikeCommandRandomDiscard(bool isPlayer, bool isTargetSelf, int num) : StrikeCommandDiscardBase(isPlayer, isTargetSelf)
{
    public int Num { get; } = num;

    protected override void MoveCards(BattleDataCenter dataCenter)
    {
        // A preview must not draw on chance. Where all go that can, chance has nothing to decide.
        bool isPreview = dataCenter.IsPreviewingFace;
        if (isPreview && Num < FindLoose(Role.cardHands).Count)
        {
            return;
        }

        for (int i = 0; i < Num; i++)
        {
            var loose = FindLoose(Role.cardHands);
            if ((isPreview ? loose.LastOrDefault() : dataCenter.Random.Pick(loose)) is not { } card)
            {
                return;
            }

            Discard([card]);
            dataCenter.Events.Raise(new BattleEventRecordDiscardCard(card));
            AnnounceMove(dataCenter);
        }
    }
}
