namespace Dusmere.Game;

/// <summary>Cards side by side, of which one is taken; there is no other way out.</summary>
[TemplatePath("PopWindow/UICardChioce")]
public sealed class UICardChioce : PromptWindow<DiscoverPrompt>
{
    public ChoseCardItem Offer { get; set; } = null!;

    protected override void Show()
    {
        for (int i = 0; i < Prompt.optionsCards.Count; i++)
        {
            int card = Prompt.optionsCards[i];
            OfferRow.Lay(Offer, "Offer" + i, () => Prompt.Take(card)).InitCard(card)
                .BuyBtn.Show(LocalizationManager.Instance.GetString("house_take"));
        }
    }
}
