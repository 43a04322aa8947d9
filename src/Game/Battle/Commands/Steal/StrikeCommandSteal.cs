namespace Dusmere.Game;

/// <summary>Chosen cards pass from one role to the other, however full the hand is that they come to.</summary>
public abstract class StrikeCommandSteal(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    protected BattleData_Role Enemy => Role.oppositeRole;

    /// <summary>Who gets the cards.</summary>
    protected abstract BattleData_Role Thief { get; }

    protected sealed override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        if (TakeCard(card))
        {
            card.HandOver(Thief);
        }

        ShowMove(card);
    }

    protected abstract bool TakeCard(BattleData_Card card);
}
