namespace Dusmere.Game;

using System;
using System.Linq;

/// <summary>
/// A window that answers a <see cref="DeckPickPrompt"/>. The pick is acted out first and given then, so that what it opens comes after.
/// </summary>
public abstract class DeckPickWindow<T> : PromptWindow<T> where T : DeckPickPrompt
{
    public DeckPicker Picker { get; set; } = null!;

    /// <summary>Whether the pick is a gift, which leaving would lose.</summary>
    protected virtual bool IsGift => true;

    public void Pick()
    {
        int card = Picker.List.CurCardId;
        if (!CanPay(card))
        {
            // The rule tells why not.
            Prompt.Pick(card);
        }
        else if (!Picker.IsOnclick)
        {
            Picker.IsOnclick = true;
            ActOut(() => Picker.IsOnclick = Prompt.Pick(card));
        }
    }

    public void Leave()
    {
        if (Picker.IsOnclick)
        {
            return;
        }

        if (IsGift && Prompt.Cards.Count > 0)
        {
            GiftQuestion.Ask(Prompt.Skip);
        }
        else
        {
            Prompt.Skip();
        }
    }

    protected static string Text(string key) => LocalizationManager.Instance.GetString(key);

    protected override void OnBack() => Leave();

    protected virtual void ActOut(Action then) => then();

    /// <summary>The button for a card: the word, after the price when there is one.</summary>
    protected void ShowButton(int card, string wordKey) =>
        Picker.BtnPick.Show(
            Prompt.Price is { } price ? $"{ActionButton.PriceText(price(card))} {Text(wordKey)}" : Text(wordKey),
            CanPay(card));

    private bool CanPay(int card) => Prompt.Answers.Any(answer => answer.Verb == nameof(Prompt.Pick) && answer.Id == card);
}
