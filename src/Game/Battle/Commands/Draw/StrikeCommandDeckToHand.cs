namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>A command whose cards go from the deck into the hand, or into the grave when the hand is full.</summary>
public abstract class StrikeCommandDeckToHand(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> cardsFromDeckToHand { get; } = [];

    public List<BattleData_Card> cardsFromDeckToGrave { get; } = [];

    public BattleData_Role? role { get; private set; }

    protected void Take(BattleDataCenter dataCenter, BattleData_Card card)
    {
        role = TargetRole(dataCenter);
        if (role.DeckToHand(card) is not null)
        {
            cardsFromDeckToHand.Add(card);
        }
        else if (role.DeckToGrave(card) is not null)
        {
            cardsFromDeckToGrave.Add(card);
        }
    }

    /// <summary>Tells the player that there is no card, or none of those asked for.</summary>
    protected void ReportNoCard(bool isSpecialCard) =>
        ExcuteAddOtherCmd(new StrikeCommandDrawCardNoCardInternal(isSpecialCard, isPlayer, isTargetSelf));
}
