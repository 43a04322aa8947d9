namespace Dusmere.Game;

/// <summary>Chosen cards pass from one role to the other, however full the hand is that they come to.</summary>
public abstract class StrikeCommandSteal(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    /// <summary>Who gets the cards.</summary>
    protected virtual BattleData_Role Thief => Target.oppositeRole;

    /// <summary>The player didn't see the choice, so the view holds each stolen card up before it puts it away.</summary>
    protected virtual bool IsShownOff => !isPlayer;

    protected abstract bool TakeCard(BattleData_Card card);

    protected sealed override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        bool isTaken = TakeCard(card);
        if (isTaken)
        {
            card.HandOver(Thief);
        }

        if (isTaken && IsShownOff)
        {
            dataCenter.Events.Raise(new BattleEventShowStolenCard(card, Thief.isPlayer));
        }
        else
        {
            ShowMove(card);
        }
    }

    protected sealed override void DealDataUnSelectedCard(BattleData_Card card)
    {
        if (!IsShownOff)
        {
            ShowMove(card);
        }
    }
}
