namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;

/// <summary>Three cards on a line: one to take after a fight, or one of the deck's to tear up.</summary>
[TemplatePath("PopWindow/UISlectcard")]
public sealed class UISelectCardNew : PromptWindow<CardOfferPrompt>
{
    private bool isPlayingAni;

    public LocalizedText TextTitle { get; set; } = null!;

    /// <summary>Each item has a card "Card" and a button "BtnTake".</summary>
    public UIContainer Offers { get; set; } = null!;

    public Button BtnRePop { get; set; } = null!;

    public Label RePopText { get; set; } = null!;

    public Button BtnClose { get; set; } = null!;

    /// <summary>Darkens the rest and keeps the pointer from it while a card is torn up.</summary>
    public SceneObject Blocker { get; set; } = null!;

    public void Leave()
    {
        if (isPlayingAni)
        {
            return;
        }

        if (Prompt is CardChoicePrompt { CanSkip: true, CardsResult.Count: > 0 })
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
        if (Prompt is CardChoicePrompt choice)
        {
            RunAsking.BeforePaying(RunAsking.Text("UIConfirmRefresh", PlayerData.Instance.Hero.RefreshCardNum), choice.Reroll);
        }
    }

    protected override void Show()
    {
        var choice = Prompt as CardChoicePrompt;
        TextTitle.SetTextByKey(Prompt.TitleKey ?? (choice is null ? "selectCardDelete" : "UIChooseCard"));
        BtnClose.Object.SetActive(Prompt.CanSkip || Prompt.CardsResult.Count == 0);
        BtnRePop.Object.SetActive(choice is { CanReroll: true } && !Guide.GuideManager.Instance.IsGuiding);
        RePopText.Text = RunAsking.Text("UIRefresh") + " " + choice?.CostCoin.ToCoinStr();
        Offers.Fresh(Prompt.CardsResult, ShowOffer);
    }

    protected override void OnBack() => Leave();

    // A card that is torn up is seen to go first, so that the next window doesn't open over it.
    protected override void OnPromptClosed()
    {
        if (!isPlayingAni)
        {
            Close();
        }
    }

    private void ShowOffer(SceneObject offer, int id, int place)
    {
        offer.Name = "Offer" + place;
        var card = offer.Need<CardItem>("Hanger/Sheet/Card");
        card.ShowCard(id);
        card.HideCardDescription();
        card.Get<OpenCardEffects>()?.openEffects(id);
        offer.Need<LocalizedText>("BtnTake/Text").SetTextByKey(Prompt is CardChoicePrompt ? "UITakeCard" : "UpLvAward10");
        offer.Need<Button>("BtnTake").Click.Add(() => OnConfirm(card, id));
    }

    private void OnConfirm(CardItem card, int id)
    {
        if (Prompt is CardRemovalPrompt { IsOpen: true } removal)
        {
            isPlayingAni = true;
            removal.ActOut = done => TearUp(card, done);
        }

        Prompt.Take(id);
    }

    private void TearUp(CardItem card, Action done)
    {
        Blocker.SetActive(true);
        card.Object.SetParent(Object);
        card.Delete(new Vector2(card.Object.LocalPosition.X, card.Object.LocalPosition.Y), needDomoveAndDoscale: true, () =>
        {
            Close();
            done();
        });
    }
}
