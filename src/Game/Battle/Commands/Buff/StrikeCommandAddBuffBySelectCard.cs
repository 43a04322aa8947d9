/*
 * Moves each picked card out of the hand and counts it, then gives the whole count as one buff
 * change when the selection finishes.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>The player gives up any number of hand cards; the acting role gets a layer for each.</summary>
public sealed class StrikeCommandAddBuffBySelectCard(bool isPlayer, bool isTargetSelf, bool isSelectSelf, bool isRemoving, int buffID)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, int.MaxValue)
{
    private int layers;

    /// <summary>
    /// True also when both flags are false: an enemy command that doesn't select its own side
    /// selects the player's.
    /// </summary>
    public bool IsSelectPlayer => isSelectSelf == isPlayer;

    private BattleData_Role Owner => dataCenter.GetTargetRole(IsSelectPlayer);

    public override KeyedText GetDesc() => new(isRemoving ? "UIRemoveAnyCards" : "UISearchRanDisCard");

    public override bool IsWaitPlayerSelectOpera() => true;

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Owner.GetHandCardCopy();

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        // Counts the card even if HandToGrave returns false; only the discard event depends on
        // that result.
        layers++;
        if (isRemoving)
        {
            Owner.DeleteCard(card);
            Owner.SetDesertCard(card);
        }
        else if (Owner.HandToGrave(card))
        {
            dataCenter.Events.Raise(new BattleEventRecordDiscardCard(card));
        }

        ShowMove(card);
    }

    protected override void OnSelectCardFinish() => GiveBuff(buffID, layers);
}
