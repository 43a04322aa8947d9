/*
 * Chooses the prompt's first gift as soon as the window shows, so that Buy has something to act
 * on, and puts its price into the description.
 */
namespace Dusmere.Game;

/// <summary>A box that is bought unopened.</summary>
[TemplatePath("PopWindow/InitialRewardPanleNew")]
public sealed class UIInitialRewardPanelNew : GiftOfferWindow<SealedGiftPrompt>
{
    public LocalizedText DescText { get; set; } = null!;

    protected override void Show()
    {
        // Gifts must hold at least one entry. Choose also writes the price on the button.
        Choose(Prompt.Gifts[0]);
        DescText.SetTextByKey("UIinitialRewardDesc", Prompt.Gifts[0].Price.ToDustStr());
    }
}
