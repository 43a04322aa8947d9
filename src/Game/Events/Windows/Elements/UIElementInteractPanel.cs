/*
 * Joins the infusing part and the trading part in one window and gives both the same prompt. Show
 * refreshes the stock and both parts, the hidden one too, so ShowExchange has only to switch the
 * objects and the title. The back key and Leave both end in the prompt's Leave.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The elementalist's desk, with a tab for infusing and one for trading.</summary>
[TemplatePath("PopWindow/UIElementInteractPanel")]
public sealed class UIElementInteractPanel : PromptWindow<ElementPrompt>
{
    public UIElementInfusionNew InfusionPart { get; set; } = null!;

    public UIArcaneCardPanel ReplacePart { get; set; } = null!;

    public LocalizedText TextTitle { get; set; } = null!;

    /// <summary>What the hero holds of each element.</summary>
    public Label Stock { get; set; } = null!;

    public void Leave() => Prompt.Leave();

    public void ShowExchange(bool isShown)
    {
        InfusionPart.Object.SetActive(!isShown);
        ReplacePart.Object.SetActive(isShown);
        TextTitle.SetTextByKey(isShown ? "UIElementsChange" : "UIElementsInfusion");
        if (isShown)
        {
            // Runs at each switch to the trading tab, once its object is active.
            UIElementalistGuideTransform.Init();
        }
    }

    protected override void OnBack() => Leave();

    protected override void Show()
    {
        Stock.Text = ElementText.Stock();
        InfusionPart.Show(Prompt);
        ReplacePart.Show(Prompt);
    }
}
