/*
 * Fills one slot for each chapter on start: the chapter names the boss, and Inheritance.BossCard
 * tells whether that boss has a card to give. Timers then light the bosses and bring up the
 * buttons, slot after slot. A click on a card goes to Enlarge, which keeps at most one card large
 * through currentItem. Taking a card or confirming to give up settles the matter and closes the
 * window.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The boss of each chapter that the job has reached holds out a card. One of them may be kept for all later runs.</summary>
[TemplatePath("PopWindow/UIInhertCardPanel")]
public sealed class UIInhertCardPanel : PopupWindow
{
    private const float SlotDelay = 0.5f;
    private const float BossDelay = 1;
    private const float ButtonDelay = 3;

    /// <summary>
    /// The card that is enlarged now, or null when none is.
    /// </summary>
    private CardItem? currentItem;

    public UIInhertCardPanel() => isOpaque = false;

    /// <summary>One slot for each chapter.</summary>
    public List<SceneObject> group { get; set; } = [];

    public Image img_character { get; set; } = null!;

    private static JobData curJobdata => PlayerData.Instance.Job;

    public void AskToGiveUp()
    {
        var texts = LocalizationManager.Instance;
        string question = texts.GetString("UIGiveUpReward");
        // Until the callback runs nothing is given up and the window stays open.
        PopupWindowManager.Instance.ShowTwoButtonTipPro(question, "", texts.GetString("OK"), texts.GetString("No"), () =>
        {
            Inheritance.GiveUpBossCards(curJobdata);
            Close();
        });
    }

    protected override void OnStarted()
    {
        img_character.Sprite = curJobdata.GetHeroPicture();
        var chapters = ConfigureManager.Instance.GetAllChapters();
        for (int slot = 0; slot < group.Count; slot++)
        {
            // Slots count from 0 and chapter ids from 1, so slot 0 belongs to chapter 1. A slot is
            // hidden when its chapter or the boss of that chapter is not found.
            var boss = chapters.Find(chapter => chapter.id == slot + 1) is { } row
                ? ConfigureManager.Instance.GetMonster(row.BossID)
                : null;
            group[slot].SetActive(boss is not null);
            if (boss is not null)
            {
                Show(slot, boss);
            }
        }
    }

    private void Show(int index, MonsterConfig boss)
    {
        var slot = group[index];
        var lit = slot.Need<Image>("Stuff/back/img_Boss");
        // Both pictures get the same sprite; the inner one is switched on later by the timer
        // below.
        lit.Sprite = slot.Need<Image>("Stuff/back").Sprite = boss.GetSprite();
        // A boss without a card still shows its picture, but its name stays hidden, and the slot
        // gets no click handlers and no timers.
        if (Inheritance.BossCard(curJobdata, index) is not { } id)
        {
            slot.Need<Label>("BossName").Text = "????";
            return;
        }

        var card = slot.Need<CardItem>("Holder/Card");
        var take = slot.Need<Button>("btnbackConfirm/Btn");
        slot.Need<Label>("BossName").Text = boss.NameCH();
        card.Object.SetActive(true);
        card.ShowCard(id);
        card.CloseClickDetailPanel();
        card.Get<OpenCardEffects>()?.openEffects(id);
        card._descBtn.Click.Add(() => Enlarge(card, slot));
        take.Click.Add(() => Take(index, card));
        // The index staggers the slots: for index 2 the boss lights up after 2 * 0.5 + 1 = 2 and
        // the button follows after 2 * 0.5 + 3 = 4.
        TimerManager.Instance.addDelayTimerf((index * SlotDelay) + BossDelay, _ => lit.Object.SetActive(true), this);
        TimerManager.Instance.addDelayTimerf((index * SlotDelay) + ButtonDelay, _ => take.Object.Parent!.SetActive(true), this);
    }

    private void Enlarge(CardItem card, SceneObject slot)
    {
        // The large card shrinks first, whichever card was clicked. Click A and A grows; click B
        // and A shrinks while B grows; click B again and B shrinks, currentItem becomes null and
        // nothing grows.
        currentItem?.ZoomOut(needAni: true);
        currentItem?.HideCardDescription();
        currentItem = currentItem == card ? null : card;
        currentItem?.ZoomIn(needAni: true);
        currentItem?.ExtraDescSetActive(true);
        // Keeps the neighbouring slots from covering the enlarged card.
        slot.MoveToFront();
    }

    private void Take(int index, CardItem card)
    {
        // The record is addressed by the slot's index, not by the id of the card.
        JobDataExtern.UseCardRewardRecord(curJobdata, index);
        card.GetCardInBag();
        Close();
    }
}
