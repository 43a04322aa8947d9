/*
 * Moves each chosen card from hand to grave, while subclasses decide which cards are offered. The
 * discard event is raised only if HandToGrave reports success; the move is shown either way.
 */
namespace Dusmere.Game;

/// <summary>Chosen cards of the target's hand go to its grave.</summary>
public abstract class StrikeCommandDiscardHandCards(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new(IsTargetPlayer ? "UIDiscardCardSelf" : "UIDiscardCardEnemy", NeedSelectNum);

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        if (Target.HandToGrave(card))
        {
            dataCenter.Events.Raise(new BattleEventRecordDiscardCard(card));
        }

        ShowMove(card);
    }
}
