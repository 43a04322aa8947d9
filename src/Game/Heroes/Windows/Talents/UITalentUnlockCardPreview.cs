namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The cards that a talent opens, or the card that it advances beside its new form.</summary>
[TemplatePath("PopWindow/UITalentUnlockCardPreview")]
public sealed class UITalentUnlockCardPreview : PopupWindow
{
    private const float aniTime = 2.5f;

    private bool isAdvancedCard;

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
        Cards[0].Dissolve(1);
        Cards[1].Object.PlayAnimations("RightCardAni");
        Cards[1].Object.Need<ParticleSystem>("Scraps").Play();
        TimerManager.Instance.addDelayTimerf(aniTime, _ => Close(), this);
    }
}
