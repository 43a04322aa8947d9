namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>A card in large, beside the form that it can be upgraded to.</summary>
[TemplatePath("PopWindow/UICardDetailPanel")]
public sealed class UICardDetailPanel : PopupWindow
{
    public UICardDetailPanel() => isOpaque = false;

    public SceneObject? cardPrefab { get; set; }

    public SceneObject? cardContainer { get; set; }

    public Button? btnClose { get; set; }

    /// <summary>What is shown between the two forms.</summary>
    public List<SceneObject> showInUpgradeCard { get; set; } = [];

    public bool isCanUpgradeCard { get; private set; }

    public void Show(int cardId)
    {
        if (ConfigureManager.Instance.GetNewCard(cardId) is not { } card || cardPrefab is null || cardContainer is null)
        {
            return;
        }

        isCanUpgradeCard = card.IsCanUpGrade();
        List<int> forms = isCanUpgradeCard ? [cardId, card.nextLvCard] : [cardId];
        for (int i = 0; i < forms.Count; i++)
        {
            if (UIExtern.AddPrefabChild(cardContainer, cardPrefab, needRestScale: true).Get<CardItem>() is not { } item)
            {
                return;
            }

            item.ShowCard(forms[i]);
            item.ExtraDescSetActive(i == forms.Count - 1);
            if (item._descBtn is not null)
            {
                item._descBtn.Click.RemoveAll();
                item._descBtn.Enabled = false;
            }
        }

        foreach (SceneObject part in showInUpgradeCard)
        {
            part.SetActive(isCanUpgradeCard);
        }
    }

    protected override void OnStarted() => btnClose?.Click.Add(Close);
}
