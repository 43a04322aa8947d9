/*
 * Shows one gained card and leads both confirming and the back key through PutInDeck, which sends
 * the card off before it confirms the prompt.
 */
namespace Dusmere.Game;

/// <summary>A card that has come into the deck; confirming sends it there.</summary>
[TemplatePath("PopWindow/UIGetNewCard")]
public sealed class UIGetNewCard : PromptWindow<CardGainNotice>
{
    public Showcase View { get; set; } = null!;

    public CardItem Card { get; set; } = null!;

    public void PutInDeck()
    {
        // After the first confirmation the prompt is closed, so a second click does not send the
        // card again.
        if (Prompt.IsOpen)
        {
            Card.GetCardInBag();
            Prompt.Confirm();
        }
    }

    protected override void Show()
    {
        AudioManager.Shot("kabao");
        Card.ShowCard(Prompt.Card);
        Card.ExtraDescSetActive(true);
        Card.Get<OpenCardEffects>()?.openEffects(Prompt.Card);
        if (Prompt.IsPicked)
        {
            View.ConfirmEasily(PutInDeck);
        }
    }

    protected override void OnBack() => PutInDeck();
}
