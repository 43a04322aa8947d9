namespace Dusmere.Game;

using System.Linq;
using Dusmere.Engine;

/// <summary>A parcel for the first pass of a difficulty: a click unwraps it, and cards or meteors come out.</summary>
[TemplatePath("PopWindow/UIFirstPassDiffReward")]
public sealed class UIFirstPassDiffReward : PromptWindow<FirstClearGiftPrompt>
{
    public Showcase View { get; set; } = null!;

    /// <summary>Has animations "OpenGift" below it.</summary>
    public SceneObject Gift { get; set; } = null!;

    public Button BtnOpen { get; set; } = null!;

    public UIContainer Cards { get; set; } = null!;

    /// <summary>The book of an element affix, which comes with some of the elementalist's cards.</summary>
    public Image AffixIcon { get; set; } = null!;

    public void OpenGift()
    {
        if (Prompt.IsWrapped)
        {
            AudioManager.Shot("kabao");
            Gift.PlayAnimations("OpenGift", below: true);
            Prompt.Unwrap();
        }
    }

    protected override void OnStarted()
    {
        View.BtnOK.Click.Add(Prompt.Confirm);
        base.OnStarted();
    }

    protected override void Show()
    {
        View.Title.SetTextByKey($"UITittleRewardDiff{Prompt.Level}");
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
        else if (gift.prefabParamsPath == "SkinIcon")
        {
            View.Show(RunIcons.Find(gift.prefabParamsPath, gift.prefabParams), RunAsking.Text(gift.itemName));
        }
        else
        {
            // A job's own meteors name the job before their number.
            View.Show(
                RunIcons.Find("icon", gift.prefabParams.IsHasContent() ? gift.prefabParams : "Meteor"),
                RunAsking.Text("UIDescFirstPassMeteorReward", gift.functionParams.ToIntList(';').LastOrDefault()));
        }
    }

    protected override void OnBack() => Prompt.Answers.First().Give();

    private void ShowCards(ProtoConfig.Item gift)
    {
        Cards.Fresh(gift.prefabParams.ToIntList(';'), static (item, card, _) =>
        {
            item.Get<CardItem>()!.ShowCard(card);
            item.Get<CardItem>()!.HideCardDescription();
        });

        string? affix = gift.function == "UnlockCardAndElementAffix" ? $"item_affix_{gift.functionParams}" : null;
        AffixIcon.Sprite = RunIcons.Find("ShopItemImages", affix);
        AffixIcon.Object.SetActive(affix is not null);
        View.Show(null, RunAsking.Text("UIGiftCardsHint"), affix is null ? "" : RunAsking.Text(affix + "_desc"));
    }
}
