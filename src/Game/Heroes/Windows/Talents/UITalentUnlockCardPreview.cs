namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The cards that a talent opens, or the card that it advances beside its new form.</summary>
[TemplatePath("PopWindow/UITalentUnlockCardPreview")]
public sealed class UITalentUnlockCardPreview : PopupWindow
{
    private const float aniTime = 2.5f;
    private const float TurningTime = 1.05f;

    private bool isAdvancedCard;
    private SceneObject? effect;

    public UITalentUnlockCardPreview() => isOpaque = false;

    /// <summary>Cards beyond these are left out.</summary>
    public List<CardItem> Cards { get; set; } = [];

    /// <summary>The arrow after the first card.</summary>
    public SceneObject CardAdvanced { get; set; } = null!;

    public LocalizedText TitleText { get; set; } = null!;

    public Label Desc { get; set; } = null!;

    public TalentPrice Price { get; set; } = null!;

    public void Show(JobData job, TalentConfig talent, List<int> cardIds)
    {
        isAdvancedCard = cardIds.Count > 1 && talent.effect.Contains("AddAdvancedCard", StringComparison.Ordinal);
        TitleText.SetTextByKey(isAdvancedCard ? "UITitleCardAdvance" : "UITitleCardUnlock");
        Desc.Text = TalentExtern.GetDesc(talent);
        CardAdvanced.SetActive(isAdvancedCard);
        Price.Show(job, talent);
        foreach (var (card, id) in Cards.Zip(cardIds))
        {
            card.Object.SetActive(true);
            card.ShowCard(id);
            card.CloseClickDetailPanel();
        }

        if (isAdvancedCard && !JobDataExtern.IsUnlockThisTalent(job, talent.ID))
        {
            PlayEffect("AdvanceStay");
        }
    }

    /// <summary>The talent has been learnt: the old card gives way to the new one, and the window closes.</summary>
    public void PlayUnlockAni()
    {
        if (!isAdvancedCard)
        {
            Close();
            return;
        }

        Price.Object.SetActive(false);
        Cards[0].Object.PlayAnimations("LeftCardAni");
        Cards[1].Object.PlayAnimations("RightCardAni");
        TimerManager.Instance.addDelayTimerf(TurningTime, _ => PlayEffect("Advancing"), this);
        TimerManager.Instance.addDelayTimerf(aniTime, _ => Close(), this);
    }

    // The new card's colour tells what it waits for and turns with.
    private void PlayEffect(string kind)
    {
        effect.OrNone()?.Destroy();
        var colour = (CardColorType)(ConfigureManager.Instance.GetNewCard(Cards[1]._thiscardID)?.cardType ?? 0);
        var tint = colour is CardColorType.Blue or CardColorType.Purple ? colour : CardColorType.Red;
        effect = Cards[1].PlayEffect($"FXprefabs/Effects{kind}{tint}");
    }
}
