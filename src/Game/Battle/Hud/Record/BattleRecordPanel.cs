/*
 * Keeps a strip of the cards last played and fills it from the queue that each battle-info event
 * carries. The entries are built once, on creation, and then reused: after a short delay an
 * event's cards are written into them from the front. Hovering an entry opens the one shared large
 * card, by the id which that entry holds at that moment, and leaving it hides the card again.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>The last cards of both sides, oldest first. The one under the pointer is shown whole.</summary>
public sealed class BattleRecordPanel : Component, IInterfaceElement
{
    /// <summary>A card is noted when it has arrived on the stage.</summary>
    private const float DelaySeconds = 0.3f;

    private readonly List<CardRecordItem> cardRecordImgs = [];

    /// <summary>The first entry; the others are copies of it.</summary>
    public CardRecordItem CardRecordItem { get; set; } = null!;

    public CardItem cardItemToShow { get; set; } = null!;

    protected override void OnCreated()
    {
        for (int i = 0; i < BattleConfig.Instance.numOfCardRecord; i++)
        {
            var entry = i == 0 ? CardRecordItem : CardRecordItem.Object.Copy(Object).Get<CardRecordItem>()!;
            cardRecordImgs.Add(entry);
        }

        foreach (var entry in cardRecordImgs)
        {
            var pointer = entry.Object.Listener();
            pointer.onEnter = (_, _) => ShowCard(entry.CardId);
            pointer.onExit = (_, _) => HideCard();
        }

        this.Listen<BattleEventBattleInfoChange>(OnBattleInfoChange);
    }

    private void OnBattleInfoChange(BattleEventBattleInfoChange change) =>
        Tweens.Delay(DelaySeconds, () => Show(change.CardRecordQueue)).SetTarget(Object);

    private void Show(Queue<BattleStepData_CardAttack> played)
    {
        int place = 0;
        foreach (var card in played.Take(cardRecordImgs.Count))
        {
            // Newest is the end of the queue: with three cards queued, place 2 keeps its colours
            // and places 0 and 1 turn grey. Entries past the queue's end are left as they were.
            cardRecordImgs[place].Refresh(card, isNewest: place == played.Count - 1);
            place++;
        }
    }

    private void ShowCard(int cardID)
    {
        // While the player is busy, hovering opens nothing.
        if (!HudHint.IsPlayerBusy)
        {
            cardItemToShow.Object.SetActive(true);
            cardItemToShow.ShowCard(cardID);
            cardItemToShow.CloseClickDetailPanel();
        }
    }

    private void HideCard() => cardItemToShow.Object.SetActive(false);
}
