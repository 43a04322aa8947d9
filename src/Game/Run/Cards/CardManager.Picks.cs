/*
 * Runs the prompts in which the player picks deck cards, and applies the result in one go. The
 * public methods hand Pick the candidates, a factory for the prompt and a finishing action. Inside
 * Pick, AskNext and Note share the countdown, the candidates and the chosen ids until finish
 * receives them.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

// The player picks cards of the deck, one prompt a pick. Skipping uses a pick up; the deck changes after the last one.
public sealed partial class CardManager
{
    public void UpGradeCard(int needNum, Action? afterSelect) =>
        Pick(needNum, Run.CanUpGradeCards(), static (cards, picked) => new UpgradePickPrompt(cards, picked), chosen =>
        {
            UpgradeCard(chosen, isUseCoin: false);
            afterSelect?.Invoke();
        });

    /// <summary>
    /// The candidates are a copy of the deck, because Pick takes chosen cards out of its list
    /// before the deck itself may change.
    /// </summary>
    public void LossCardByNum(int needNum, Action<List<int>>? afterSelect) =>
        Pick(needNum, [.. Deck], static (cards, picked) => new RemovePickPrompt(cards, picked) { TitleKey = "selectCardDelete" }, chosen =>
        {
            DeleteCard(chosen, isNotify: false);
            afterSelect?.Invoke(chosen);
        });

    public void SellCardByNum(int needNum, float discount, Action? afterSelect)
    {
        Pick(needNum, [.. Deck], Offer, chosen =>
        {
            SellCardBase(chosen, discount);
            afterSelect?.Invoke();
        });

        DeckPickPrompt Offer(List<int> cards, Action<int> picked) =>
            new RemovePickPrompt(cards, picked) { TitleKey = "UISelectCardToSell", DeleteDiscount = discount };
    }

    /// <summary>The same card may be picked again and again. The deck is put in order for it, type by type, and stays so.</summary>
    public void CopyCard(int needNum, Action? afterSelect, int copyNum)
    {
        // Copied out before the deck is cleared and refilled in place. Cards without a row have a
        // null type and come first.
        List<int> sorted = [.. Deck.OrderBy(static card => Tables.GetNewCard(card)?.cardType).ThenBy(static card => card)];
        Deck.Clear();
        Deck.AddRange(sorted);
        // A picked card stays on offer: card 7 picked twice with copyNum 2 adds four copies of it.
        Pick(
            needNum,
            sorted,
            static (cards, picked) => new CopyPickPrompt(cards, picked),
            chosen =>
                AddCard([.. chosen.SelectMany(card => Enumerable.Repeat(card, copyNum))], isNeedPop: true, afterSelect, isPicked: true),
            isUsedUp: false);
    }

    private static void Pick(
        int picks, List<int> cards, Func<List<int>, Action<int>, DeckPickPrompt> prompt, Action<List<int>> finish, bool isUsedUp = true)
    {
        var chosen = new List<int>();
        AskNext();

        void AskNext()
        {
            // Compared before it is lowered, so needNum 2 asks twice and finishes on the third
            // entry. Zero, or no candidates, finishes at once with nothing chosen.
            if (picks-- < 1 || cards.Count == 0)
            {
                finish(chosen);
            }
            else
            {
                // Each prompt gets its own copy, as Note shortens the list.
                prompt([.. cards], Note).Ask(AskNext);
            }
        }

        void Note(int card)
        {
            chosen.Add(card);
            if (isUsedUp)
            {
                // Takes out one copy only: from 5, 5, picking 5 leaves the other on offer.
                cards.Remove(card);
            }
        }
    }
}
