/*
 * Commands that change or restore card costs for one role and then list the cards to show anew.
 * DealData in the base class fixes the order: the subclass's Change calls one bulk method of the
 * role, then IsMeant filters all its cards into Sendto. Subclasses that work on one id or type
 * override both methods, and the two must use the same condition, or the list won't match the
 * cards that were changed.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>Changes what cards of the target cost, in its deck, hand and grave. Each is paid with action points or with mana.</summary>
public abstract class StrikeCommandChangeCosts(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    /// <summary>The cards whose cost is shown anew.</summary>
    public List<BattleData_Card> Sendto { get; private set; } = [];

    public sealed override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        Change(target);
        // FindAll makes a new list, so a second run replaces the earlier one. Cards are listed by
        // IsMeant alone, even if their cost came out the same.
        Sendto = target.GetAllCard().FindAll(card => IsMeant(card));
    }

    protected abstract void Change(BattleData_Role target);

    /// <summary>
    /// Stays true for commands that touch all cards; narrower ones override it.
    /// </summary>
    protected virtual bool IsMeant(BattleData_Card card) => true;
}

public sealed class StrikeCommandAddAllCardCost(bool isPlayer, bool isTargetSelf, int change) : StrikeCommandChangeCosts(isPlayer, isTargetSelf)
{
    protected override void Change(BattleData_Role target) => target.AddAllCardCost(change);
}

public sealed class StrikeCommandAddAllCardActionCostById(bool isPlayer, bool isTargetSelf, int cardId, int change) : StrikeCommandChangeCosts(isPlayer, isTargetSelf)
{
    protected override void Change(BattleData_Role target) => target.AddAllCardCostById(cardId, change);

    /// <summary>
    /// Same id as in Change: for cards with ids 4, 7, 4 and cardId 4, the first and third are
    /// listed.
    /// </summary>
    protected override bool IsMeant(BattleData_Card card) => card.config.id == cardId;
}

public sealed class StrikeCommandAddAllCardActionCostByType(bool isPlayer, bool isTargetSelf, int cardType, int change)
    : StrikeCommandChangeCosts(isPlayer, isTargetSelf)
{
    protected override void Change(BattleData_Role target) => target.AddAllCardCostByType(cardType, change);

    protected override bool IsMeant(BattleData_Card card) => card.Type == cardType;
}

public sealed class StrikeCommandSetAllCardCost(bool isPlayer, bool isTargetSelf, int cost) : StrikeCommandChangeCosts(isPlayer, isTargetSelf)
{
    protected override void Change(BattleData_Role target) => target.SetAllCardCost(cost);
}

public sealed class StrikeCommandSetCardCostByCardType(bool isPlayer, bool isTargetSelf, int cardType, int cost) : StrikeCommandChangeCosts(isPlayer, isTargetSelf)
{
    /// <summary>
    /// Passes a cost to set, where the Add commands pass a difference.
    /// </summary>
    protected override void Change(BattleData_Role target) => target.SetAllCardCostByType(cardType, cost);

    protected override bool IsMeant(BattleData_Card card) => card.Type == cardType;
}

/// <summary>The costs are again those of the table.</summary>
public sealed class StrikeCommandRecoverAllCardCost(bool isPlayer, bool isTargetSelf) : StrikeCommandChangeCosts(isPlayer, isTargetSelf)
{
    protected override void Change(BattleData_Role target) => target.RecoverAllcardCost();
}

public sealed class StrikeCommandRecoverCardCostById(bool isPlayer, bool isTargetSelf, int cardId) : StrikeCommandChangeCosts(isPlayer, isTargetSelf)
{
    protected override void Change(BattleData_Role target) => target.RecoverAllCardCostById(cardId);

    /// <summary>
    /// Keeps cards of other ids, which were not restored, out of Sendto.
    /// </summary>
    protected override bool IsMeant(BattleData_Card card) => card.config.id == cardId;
}

public sealed class StrikeCommandRecoverCardCostByType(bool isPlayer, bool isTargetSelf, int cardType) : StrikeCommandChangeCosts(isPlayer, isTargetSelf)
{
    protected override void Change(BattleData_Role target) => target.RecoverAllCardCostByType(cardType);

    protected override bool IsMeant(BattleData_Card card) => card.Type == cardType;
}
