namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A parcel for the first pass of a difficulty: a click unwraps it, and cards or meteors come out.</summary>
[TemplatePath("PopWindow/UIFirstPassDiffReward")]
public sealed class UIFirstPassDiffReward : PromptWindow<FirstClearGiftPrompt>
{
    private const float OpenDelay = 0.5f;
    private const float CloseDelay = 3;

    public Showcase View { get; set; } = null!;

    /// <summary>Has animations "OpenGift" below it.</summary>
    public SceneObject Gift { get; set; } = null!;

    public Button BtnOpen { get; set; } = null!;

    public UIContainer Cards { get; set; } = null!;

    /// <summary>The book of an element affix, which comes with some of the elementalist's cards.</summary>
    public Image AffixIcon { get; set; } = null!;

    public void OpenGift()
    {
        if (Prompt.IsWrapped && BtnOpen.Interactable)
        {
            AudioManager.Shot("kabao");
            Gift.PlayAnimations("OpenGift", below: true);
            Prompt.Unwrap();
            View.BtnOK.Object.SetActive(false);
            TimerManager.Instance.addDelayTimerf(CloseDelay, _ => View.BtnOK.Object.SetActive(true), this);
        }
    }

    protected override void OnStarted()
    {
        // Clicks meant for the window before neither unwrap the gift nor put it away unseen.
        BtnOpen.Interactable = false;
        TimerManager.Instance.addDelayTimerf(OpenDelay, _ => BtnOpen.Interactable = true, this);
        View.BtnOK.Click.Add(Prompt.Confirm);
        base.OnStarted();
    }

    protected override void Show()
    {
        View.Title.SetTextByKey($"UITittleRewardDiff{Prompt.DiffLv}");
        View.BtnOK.Object.SetActive(!Prompt.IsWrapped);
        BtnOpen.Object.SetActive(Prompt.IsWrapped);
        if (Prompt is not { IsWrapped: false, Gift: { } gift })
        {
            View.Show(null, Prompt.IsWrapped ? RunAsking.Text("UIUnwrapGift") : "");
        }
        else if (gift.prefabType == "CardUnlock")
        {
            ShowCards(gift);
        }
        else
        {
            var (icon, text) = FirstClearGift.Describe(gift);
            View.Show(icon, text);
        }
    }

    protected override void OnBack()
    {
        if (Prompt.IsWrapped)
        {
            OpenGift();
        }
        else if (View.BtnOK.Object.ActiveSelf)
        {
            Prompt.Confirm();
        }
    }

    private void ShowCards(ProtoConfig.Item gift)
    {
        Cards.Fresh(gift.prefabParams.ToIntList(';'), static (item, card, _) =>
        {
            item.Get<CardItem>()!.ShowCard(card);
            item.Get<CardItem>()!.HideCardDescription();
        });

        (AffixIcon.Sprite, string affix) = FirstClearGift.AffixOf(gift);
        AffixIcon.Object.SetActive(AffixIcon.Sprite is not null);
        View.Show(null, RunAsking.Text("UIGiftCardsHint"), affix);
    }
}
