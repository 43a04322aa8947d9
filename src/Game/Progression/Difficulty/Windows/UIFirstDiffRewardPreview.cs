namespace Dusmere.Game;

using System.Linq;
using Dusmere.Engine;
using Dusmere.SpritesUtils;

/// <summary>Shows what the first clear of a level pays, cards or meteors, without granting it.</summary>
[TemplatePath("PopWindow/UIFirstPassDiffRewardPreview")]
public sealed class UIFirstDiffRewardPreview : PopupWindow
{
    public UIFirstDiffRewardPreview()
    {
        isOpaque = false;
        isHideSecene = false;
    }

    /// <summary>The reward; set by the opener.</summary>
    public int ItemId { get; set; }

    public SceneObject CardPart { get; set; } = null!;

    public SceneObject CardTemplate { get; set; } = null!;

    /// <summary>The element affix that comes with some of the cards.</summary>
    public Label AffixText { get; set; } = null!;

    public SceneObject MeteorPart { get; set; } = null!;

    public Image MeteorIcon { get; set; } = null!;

    public LocalizedText MeteorText { get; set; } = null!;

    public Button BtnClose { get; set; } = null!;

    protected override void OnStarted()
    {
        BtnClose.Click.Add(Close);
        if (ItemId == 0 || ConfigureManager.Instance.GetItem(ItemId) is not { } reward)
        {
            return;
        }

        if (reward.prefabType == "CardUnlock")
        {
            AffixText.Text = reward.function == "UnlockCardAndElementAffix" ? Item.ItemExtern.GetDesc(reward) : "";
            CardPart.SetActive(true);
            reward.prefabParams.ToIntList(';').ForEach(AddCard);
            return;
        }

        MeteorPart.SetActive(true);
        if (reward.prefabParamsPath == "SkinIcon")
        {
            MeteorIcon.Sprite = SpritesLoader.Instance.GetSprite(reward.prefabParamsPath, reward.prefabParams);
            MeteorText.SetTextByKey(reward.itemName);
            return;
        }

        // A job's own meteors name the job before their number.
        MeteorIcon.Sprite = SpritesLoader.Instance.GetSprite("icon", reward.prefabParams.IsHasContent() ? reward.prefabParams : "Meteor");
        MeteorText.SetTextByKey("UIDescFirstPassMeteorReward", reward.functionParams.ToIntList(';').LastOrDefault());
    }

    private void AddCard(int id)
    {
        if (UIExtern.AddPrefabChild(CardPart, CardTemplate).Get<CardItem>() is { } card)
        {
            card.ShowCard(id);
            card.CloseClickDetailPanel();
        }
    }
}
