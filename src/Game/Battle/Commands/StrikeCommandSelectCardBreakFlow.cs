namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>
/// A choice of cards. When the stage reaches the command it asks for <see cref="GetCardsToSelect"/>, lets the player or
/// chance choose, and gives the answer back by <see cref="DealDataAfterOpera"/>: only then does the battle change.
/// </summary>
public abstract class StrikeCommandSelectCardBreakFlow(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    /// <summary>The monster plays a card that it has taken from the hero, and what is chosen is its own.</summary>
    public bool IsForMonster => isTargetSelf && !IsTargetPlayer;

    /// <summary>The offer leaves but one answer, and only because cards were left out: the player may choose fewer, or none.</summary>
    public virtual bool IsRefusable => false;

    /// <summary>The player chooses; otherwise chance does.</summary>
    public virtual bool IsWaitPlayerSelectOpera() => isPlayer;

    /// <summary>The cards to choose from. Called once, when the choice opens.</summary>
    public abstract IReadOnlyList<BattleData_Card> GetCardsToSelect();

    /// <summary>Deals with every offered card, chosen or not, in the order of the offer.</summary>
    public void DealDataAfterOpera(IReadOnlyList<BattleData_Card> offered, IReadOnlyCollection<BattleData_Card> chosen)
    {
        try
        {
            DealOffer(offered, chosen);
        }
        catch (Exception failure)
        {
            // The stage must get to resume the battle.
            StrikesFlowManager.LogFailure(IntentionBelongTo, failure);
        }
    }

    /// <summary>The change for one chosen card. Afterwards <see cref="ShowMove"/> lets the view follow.</summary>
    protected abstract void DealDataSelectedCard(BattleData_Card card, int index);

    /// <summary>By default the card just flies back to where it lies.</summary>
    protected virtual void DealDataUnSelectedCard(BattleData_Card card) => ShowMove(card);

    /// <summary>Every card was dealt with.</summary>
    protected virtual void OnSelectCardFinish()
    {
    }

    /// <summary>The view shows the card flying to the zone in which it lies now; to the exile when it lies in none.</summary>
    protected void ShowMove(BattleData_Card card)
    {
        var (role, zone) = dataCenter.Locate(card);
        dataCenter.Events.Raise(new BattleEventSelectAnimEnqueue(card, role.isPlayer, zone));
    }

    /// <summary>A card was made for the target: the view makes its card object.</summary>
    protected void ShowNewCard(BattleData_Card card) =>
        dataCenter.Events.Raise(new BattleEventCreateCard(card, Target.isPlayer, ECardZone.Create));

    /// <summary>Puts a new card into the target's hand, or into its grave when the hand is full.</summary>
    protected void AddNewCard(BattleData_Card card)
    {
        ShowNewCard(card);
        Target.SafeAddHandCard(card);
        ShowMove(card);
    }

    /// <summary>The chosen card leaves the battle from the target's hand; the exile shows the last one.</summary>
    protected void Exile(BattleData_Card card)
    {
        if (Target.DeleteCard(card))
        {
            Target.SetDesertCard(card);
        }

        ShowMove(card);
    }

    /// <summary>
    /// What the choice has earned the acting role. The strike flow is over by now, so it comes as an intention of its own.
    /// </summary>
    protected void GiveBuff(int buffId, int layers)
    {
        string function = $"AddBuff;{buffId};{layers}";
        var intention = BattleData_Intention.CreateCustomIntentionData(
            IntentionBelongTo?.IntentionFrom, Role, IntentionBelongTo?.keyName ?? "", function, 100000,
            ConstDefaultTableDataValue.TYPE_NULL, ConstDefaultTableDataValue.INTENTION_TARGET_SELF);
        dataCenter.Logic.Execute(intention, Role);
    }

    private void DealOffer(IReadOnlyList<BattleData_Card> offered, IReadOnlyCollection<BattleData_Card> chosen)
    {
        for (int i = 0; i < offered.Count; i++)
        {
            if (chosen.Contains(offered[i]))
            {
                DealDataSelectedCard(offered[i], i);
            }
            else
            {
                DealDataUnSelectedCard(offered[i]);
            }
        }

        OnSelectCardFinish();
    }
}
