/*
 * Turns an answer chosen for a prompt into taps, presses or the back key on the top window. Give
 * listens to the prompt, lets TryKey use the key if wanted, and otherwise leaves the work to
 * Press. Press handles the answers that take several steps itself and asks ButtonOf for the name
 * of the single button in other cases. Give then waits until the answer is heard or the screen has
 * moved on, and confirms a box that asks once more. Pictures of some steps go to the album on the
 * way.
 */
namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>Knows which buttons give which answer of a prompt.</summary>
internal sealed class WindowHand(Mouse mouse, Album album)
{
    private static PopupWindowManager Windows => PopupWindowManager.Instance;

    /// <param name="prompt">That of the top window.</param>
    /// <param name="answer">One of its answers.</param>
    /// <param name="prefersKey">The back key is used where it gives this answer, and is tried first where it must give none.</param>
    public void Give(Prompt prompt, Answer answer, bool prefersKey)
    {
        var window = Windows.GetTopWindow()!;
        bool isHeard = false;
        // Changed and Closed both count as an answer. The handlers are added before the first
        // press, or an answer given at once would be missed.
        void Hear() => isHeard = true;
        prompt.Changed += Hear;
        prompt.Closed += Hear;

        // TryKey gives false in two cases: the key was left alone because it stands for another
        // answer, or it was pressed and should have done nothing. An answer heard in the second
        // case is what the comparison reports.
        if (prefersKey && !TryKey(prompt, answer, window))
        {
            ScreenFault.Compare($"the back key in {window.Object.Name}", "no answer", isHeard ? "an answer" : "no answer");
        }

        // The key may have given the answer already; the prompt must not then be answered again by
        // a button.
        if (!isHeard)
        {
            Press(prompt, answer, window);
        }

        // Some answers are acted out first, or asked about once more.
        mouse.Until(
            () => isHeard || Windows.GetTopWindow() != window || PassCloudManager.Instance.IsPassing,
            $"{window.Object.Name} to take \"{answer}\"");
        // Nothing was heard, yet a box is on top: the answer waits for its OK.
        if (!isHeard && IsBox(Windows.GetTopWindow()))
        {
            album.Keep($"{window.Object.Name}-{answer.Verb}");
            mouse.Press("BtnOK");
        }

        prompt.Changed -= Hear;
        prompt.Closed -= Hear;
    }

    /// <summary>
    /// A box is a window with an OK button while the stage has no prompt on top, which tells it
    /// from a Notice, whose button is also BtnOK.
    /// </summary>
    private static bool IsBox(Window? window) =>
        window is not null && ScreenRunStage.Top is null && window.Object.FindBelow("BtnOK") is not null;

    /// <summary>
    /// Counts the items before the first match: in 7, 9, 12 the place of 9 is 1. Without a match it
    /// gives the length of the row, here 3, and so a place that no item has.
    /// </summary>
    private static int PlaceIn<T>(IEnumerable<T> row, Func<T, bool> isIt) => row.TakeWhile(item => !isIt(item)).Count();

    /// <summary>False when the key is not meant to give this answer; it must then have given none.</summary>
    private bool TryKey(Prompt prompt, Answer answer, Window window)
    {
        // Null means that the key must give no answer. The first arm that fits wins, so a chest
        // that still holds something and does not stay behind is settled before the later arms. A
        // CardOfferPrompt is skipped by the key just when its CardsResult is empty.
        string? verbOfKey = prompt switch
        {
            Notice or FirstClearGiftPrompt => answer.Verb,
            ChestPrompt { StaysBehind: false, Contents.Count: > 0 } => null,
            HousePrompt or ElementPrompt => "Leave",
            CardRemovalPrompt or DeckPickPrompt or CardOfferPrompt { CardsResult.Count: 0 } => "Skip",
            MedicineSwapPrompt => "Keep",
            Question => "No",
            _ => null,
        };
        // Pressing here would give the wrong answer: for "Yes" to a Question the key stands for
        // "No", so it is left alone and the button is used.
        if (verbOfKey is not null && verbOfKey != answer.Verb)
        {
            return false;
        }

        mouse.Escape();
        // The first press may have raised a box over the prompt, which is still open; the second
        // press goes to that box.
        if (prompt.IsOpen && Windows.GetTopWindow() != window && IsBox(Windows.GetTopWindow()))
        {
            mouse.Escape();
        }

        return verbOfKey is not null;
    }

    private void Press(Prompt prompt, Answer answer, Window window)
    {
        switch (prompt, answer.Verb)
        {
            case (BattleClearNotice, _):
                // One press need not close this window, so it is pressed with short waits until
                // the prompt is no longer open.
                while (prompt.IsOpen)
                {
                    mouse.Press("BtnClose");
                    mouse.Wait(0.2);
                }

                break;
            case (DeckPickPrompt, nameof(DeckPickPrompt.Pick)):
                PickFromDeck(answer.Id);
                break;
            case (RandomEventWorshipCardUIManager, nameof(RandomEventWorshipCardUIManager.Offer)):
                mouse.Press("Choice0");
                album.Keep(nameof(UICardView));
                PickFromDeck(answer.Id);
                break;
            case (EquipShopPrompt shop, nameof(shop.Sell)):
                mouse.Tap($"Rune{PlaceIn(shop.ShowList, rune => rune.ID == answer.Id)}");
                mouse.Press("Ticket/BtnBuy");
                break;
            case (ElementPrompt desk, nameof(desk.Infuse)):
                // The answer names the form wanted, but the screen asks for the arcane card first.
                // If card 40 has the forms 41 and 42, the answer 42 leads to card 40 and then to
                // Offer1.
                int arcane = desk.ArcaneCard.First(card => ElementPrompt.FormsOf(card).Any(form => form.id == answer.Id));
                mouse.Tap("TogElementInfusion");
                Focus(arcane);
                mouse.Press($"Offer{PlaceIn(ElementPrompt.FormsOf(arcane), form => form.id == answer.Id)}/BtnBuy");
                break;
            case (ElementPrompt, nameof(ElementPrompt.Exchange)):
                Trade(ElementTrade.All.First(trade => trade.Id == answer.Id));
                break;
            default:
                mouse.Press($"{window.Object.Name}/{ButtonOf(prompt, answer, window)}");
                break;
        }
    }

    /// <summary>
    /// The order of the arms matters: "Unwrap" and "Yes" must stand before the wider arms for the
    /// same prompts, and "Leave" or "Skip" of no particular prompt comes last. Offers are numbered
    /// from 0 by their place in the prompt's list. For a chest the answer's Id is itself the place.
    /// A pair that fits no arm throws a ScreenFault, so a new prompt or verb needs its arm here.
    /// </summary>
    private static string ButtonOf(Prompt prompt, Answer answer, Window window) => (prompt, answer.Verb) switch
    {
        (ScoreNotice or KeyCardFusionNotice, _) => "BtnClose",
        (FirstClearGiftPrompt, "Unwrap") => "BtnOpen",
        (Notice or FirstClearGiftPrompt, _) or (Question, "Yes") => "BtnOK",
        (Question, _) or (SoulCardPrompt, "Skip") or (MedicineSwapPrompt, "Keep") => "BtnNo",
        (SoulCardPrompt, _) => "BtnMake",
        (MedicineSwapPrompt, _) => "BtnReplace",
        (ChapterClearPrompt, _) => "BtnConfirm",
        (DefeatPrompt, "WatchAdToResurgence") => "BtnResurgence",
        (DefeatPrompt, "BackBeforeBattle") => "BtnBackBeforeBattle",
        (DefeatPrompt, "Abandon") => "AbandonBtn",
        (DefeatPrompt, _) => "BtnCancel",
        (LevelAwardPrompt level, "Take") => $"Offer{PlaceIn(level.Awards, award => award.ID == answer.Id)}",
        (LevelAwardPrompt, _) => "BtnPass",
        (LevelRunePrompt level, "Take") => $"Offer{PlaceIn(level.Runes, rune => rune.ID == answer.Id)}",
        (LevelRunePrompt, _) => "BtnRefresh",
        (CardOfferPrompt offer, "Take") => $"Offer{PlaceIn(offer.CardsResult, card => card == answer.Id)}/BtnTake",
        (CardOfferPrompt, "Reroll") => "BtnRePop",
        (DiscoverPrompt offer, _) => $"Offer{PlaceIn(offer.optionsCards, card => card == answer.Id)}/BtnBuy",
        (RandomEventBaseUIManager, _) => $"Choice{answer.Id}",
        (ShopPrompt shop, "Buy") => Row(window, PlaceIn(shop.Offers, offer => offer == shop.OfferAt(answer.Id))),
        (MedicineShopPrompt shop, "Take") => Row(window, PlaceIn(shop.Goods, row => row.ID == answer.Id)),
        (ChestPrompt, "Take") => Row(window, answer.Id),
        (MonasteryPrompt, "RecoverHp") => "BtnHeal",
        (MonasteryPrompt, "SellCard") => "BtnSell",
        (HouseOffer, "Accept") => "BtnYes",
        (_, "Leave" or "Skip") => "BtnClose",
        _ => throw new ScreenFault($"no button is known for \"{answer}\" of {prompt.GetType().Name}"),
    };

    /// <summary>What is taken leaves a gap on the shelf, but none in the rules' list.</summary>
    private static string Row(Window window, int place) =>
        window.Object.GetAllBelow<OfferRow>().Where(static row => row.Group.TakesPointer).ElementAt(place).Object.Name + "/BtnBuy";

    /// <summary>
    /// Looks in the window that is on top now, which may differ from the one Give began with. Of
    /// equal cards the first slot is tapped; if no slot shows the card, First throws.
    /// </summary>
    private void Focus(int card) =>
        mouse.Tap(Windows.GetTopWindow()!.Object.GetAllBelow<UISlotItem>().First(slot => slot.CardId == card).Object);

    private void PickFromDeck(int card)
    {
        Focus(card);
        mouse.Press("BtnPick");
    }

    private void Trade(ElementTrade trade)
    {
        // The toggle comes first, then both elements given and the one wanted, so that the picture
        // and BtnReplace find the trade filled in.
        Array.ForEach(["TogElementReplace", $"BtnFrom{trade.First}", $"BtnFrom{trade.Second}", $"BtnTo{trade.Target}"], mouse.Tap);
        album.Keep("UIElementInteractPanel-Trade");
        mouse.Press("BtnReplace");
        mouse.Until(static () => ScreenRunStage.Top is ElementChangedNotice, "the traded element");
    }
}
