namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A gift for the start of the run, and the button with its price.</summary>
public abstract class GiftOfferWindow<T> : PromptWindow<T> where T : GiftOfferPrompt
{
    private InitialReward? chosen;

    public Label BuyText { get; set; } = null!;

    public void Buy()
    {
        if (chosen is not null)
        {
            Prompt.Buy(chosen);
        }
    }

    public void Leave() => Prompt.Skip();

    protected override void OnBack() => Leave();

    protected void Choose(InitialReward gift)
    {
        chosen = gift;
        BuyText.Text = GiftOfferPrompt.CanBuy(gift) ? gift.Price.ToDustStr() : gift.Price.ToDustStr().ToRed();
    }
}
