/*
 * Shows the cards of a deck-picking prompt as a row of offers, with a second look before the pick
 * counts. An offer's button leads to Ask, which stores the card and opens Confirm; Sure then
 * passes the stored card to the prompt, while ThinkAgain only hides Confirm. The subclasses choose
 * the texts, and the upgrading one also which card is previewed.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>
/// The deck as one long row of cards that is pulled along, three in sight. What was picked is looked at once more before it is done.
/// </summary>
public abstract class CardReelWindow<T> : PromptWindow<T> where T : DeckPickPrompt
{
    /// <summary>
    /// The id of the offered card, not of the previewed one. It is 0 until Ask has run, so Sure
    /// must come after Ask.
    /// </summary>
    private int picked;

    public Label Title { get; set; } = null!;

    public ChoseCardItem Offer { get; set; } = null!;

    public SceneObject Confirm { get; set; } = null!;

    /// <summary>The card as it will be, or for the last time.</summary>
    public CardItem NowCard { get; set; } = null!;

    public ActionButton BtnSure { get; set; } = null!;

    protected abstract string TitleKey { get; }

    protected abstract string WordKey { get; }

    public void Sure() => Prompt.Pick(picked);

    public void ThinkAgain() => Confirm.SetActive(false);

    public void Leave() => Prompt.Skip();

    /// <summary>
    /// Back undoes one step at a time: it shuts the second look first, and skips the prompt only
    /// when that is closed.
    /// </summary>
    protected override void OnBack()
    {
        if (Confirm.ActiveSelf)
        {
            ThinkAgain();
        }
        else
        {
            Leave();
        }
    }

    protected override void Show()
    {
        var texts = LocalizationManager.Instance;
        Title.Text = texts.GetString(TitleKey);
        BtnSure.Show(texts.GetString(WordKey));
        for (int i = 0; i < Prompt.Cards.Count; i++)
        {
            // Copied inside the loop so that each button keeps its own card; the variable i is
            // shared by all rounds.
            int card = Prompt.Cards[i];
            OfferRow.Lay(Offer, "Offer" + i, () => Ask(card)).InitCard(card).BuyBtn.Show(texts.GetString(WordKey));
        }
    }

    protected virtual int Outcome(int card) => card;

    private void Ask(int card)
    {
        picked = card;
        Confirm.SetActive(true);
        NowCard.ShowWithLight(Outcome(card));
    }
}

[OlderTwin]
[TemplatePath("PopWindow/UIDeletePanel")]
public sealed class UIDeleteCardPanel : CardReelWindow<RemovePickPrompt>
{
    protected override string TitleKey => "selectCardDelete";

    protected override string WordKey => "UpLvAward10";
}

[OlderTwin]
[TemplatePath("PopWindow/UIUpdatePanel")]
public sealed class UIShopUpTypePanel : CardReelWindow<UpgradePickPrompt>
{
    protected override string TitleKey => "selectUpGradeCard";

    protected override string WordKey => "UIUpGrade";

    protected override int Outcome(int card) => ConfigureManager.Instance.GetNewCard(card)!.nextLvCard;
}
