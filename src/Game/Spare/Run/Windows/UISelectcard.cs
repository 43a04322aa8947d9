/*
 * Shows the prompt's cards and hands the clicked one back to it. A CardChoicePrompt also offers a
 * reroll for coins and has Pass ask before giving up; with any other prompt, Pass skips at once.
 * Show fills the sheet, and CanPay governs both the colour of the cost and whether RePop goes on.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Three cards on a sheet. A pick is given at once, and the back key leaves without asking.</summary>
[OlderTwin]
[TemplatePath("PopWindow/UISlectcardOlder")]
public sealed class UISelectcard : PromptWindow<CardOfferPrompt>
{
    /// <summary>Each item is a <see cref="ChoseCardItem"/>.</summary>
    public UIContainer ItemContainer { get; set; } = null!;

    public SceneObject BtnRePop { get; set; } = null!;

    public Label CostText { get; set; } = null!;

    /// <summary>
    /// False for prompts that are no CardChoicePrompt; having exactly the cost is enough.
    /// </summary>
    private bool CanPay => Prompt is CardChoicePrompt choice && PlayerData.Instance.Hero.coin >= choice.CostCoin;

    public void Pass()
    {
        if (Prompt is CardChoicePrompt)
        {
            RunAsking.BeforeGivingUp(Prompt.Skip);
        }
        else
        {
            Prompt.Skip();
        }
    }

    public void RePop()
    {
        // Without enough coins a press does nothing, not even ask. The reroll itself waits for the
        // player's yes.
        if (CanPay && Prompt is CardChoicePrompt choice)
        {
            AudioManager.Shot("Buy");
            RunAsking.AreYouSure(RunAsking.Text("UIConfirmRefresh", PlayerData.Instance.Hero.RefreshCardNum), "", () => choice.Reroll());
        }
    }

    protected override void OnBack() => Prompt.Skip();

    protected override void Show()
    {
        var choice = Prompt as CardChoicePrompt;
        string cost = $"{choice?.CostCoin.ToCoinStr()} {RunAsking.Text("UIRefresh")}";
        // Hidden while the guide runs, and for prompts without a reroll, where the choice is null.
        BtnRePop.SetActive(choice is { CanReroll: true } && !Guide.GuideManager.Instance.IsGuiding);
        CostText.Text = CanPay ? cost : cost.ToRed();
        ItemContainer.Fresh(Prompt.CardsResult, (item, card, place) =>
        {
            item.Name = "Offer" + place;
            var take = item.Get<ChoseCardItem>()!.InitCard(card).BuyBtn;
            take.Show(RunAsking.Text(choice is null ? "UpLvAward10" : "UITakeCard"));
            take.Button.Click.Add(() => Prompt.Take(card));
        });
    }
}
