/*
 * Looks up the reward for ItemId when the window starts and shows one of two parts: a set of cards
 * with an optional affix, or a single icon with its text. ItemId is read only in OnStarted, so the
 * opener has to set it before then. FirstClearGift supplies the affix, icon and text.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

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

    public Image AffixIcon { get; set; } = null!;

    public SceneObject MeteorPart { get; set; } = null!;

    public Image MeteorIcon { get; set; } = null!;

    public Label MeteorText { get; set; } = null!;

    public Button BtnClose { get; set; } = null!;

    protected override void OnStarted()
    {
        BtnClose.Click.Add(Close);
        // An id of 0, or one without a row, turns on neither part. The close button is wired
        // before this check, so the window can still be closed.
        if (ItemId == 0 || ConfigureManager.Instance.GetItem(ItemId) is not { } reward)
        {
            return;
        }

        if (reward.prefabType == "CardUnlock")
        {
            (AffixIcon.Sprite, AffixText.Text) = FirstClearGift.AffixOf(reward);
            // AffixOf returns a null sprite for a gift that brings no affix, and the icon is then
            // hidden.
            AffixIcon.Object.SetActive(AffixIcon.Sprite is not null);
            CardPart.SetActive(true);
            // The ids are parted by semicolons: "12;15" adds card 12, then card 15.
            reward.prefabParams.ToIntList(';').ForEach(AddCard);
            return;
        }

        MeteorPart.SetActive(true);
        (MeteorIcon.Sprite, MeteorText.Text) = FirstClearGift.Describe(reward);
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
