namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>A card in large, beside the form that it can be upgraded to.</summary>
[TemplatePath("PopWindow/UICardDetailPanel")]
public sealed class UICardDetailPanel : PopupWindow
{
    public UICardDetailPanel() => isOpaque = false;

    public SceneObject cardPrefab { get; set; } = null!;

    public SceneObject cardContainer { get; set; } = null!;

    public Button btnClose { get; set; } = null!;

    /// <summary>What is shown between the two forms.</summary>
    public List<SceneObject> showInUpgradeCard { get; set; } = [];

    public bool isCanUpgradeCard { get; private set; }

    /// <summary>It blocks the key for all others, and hears it itself.</summary>
    public override bool HearsBackKey => !AntiAddictionManager.Instance.PauseCountTime;

    public void Show(int cardId)
    {
        if (ConfigureManager.Instance.GetNewCard(cardId) is not { } card)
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
            item.Get<OpenCardEffects>()?.openEffects(forms[i]);
            item.ExtraDescSetActive(i == forms.Count - 1);
            if (item._descBtn is not null)
            {
                item._descBtn.Click.RemoveAll();
                item._descBtn.Enabled = false;
            }
        }

        // The explanations hang beside the last card: with them, the whole stands in the middle.
        if (cardContainer.Child(forms.Count - 1).Get<CardItem>()?._extraDescPanel is [{ ActiveSelf: true, Rect: { } note }, ..]
            && cardContainer.Parent is { } row)
        {
            row.LocalPosition -= Vector3.UnitX * (note.Width * row.LocalScale.X / 2);
        }

        foreach (var part in showInUpgradeCard)
        {
            part.SetActive(isCanUpgradeCard);
        }
    }

    public override void OnClosed() => PopupWindowManager.Instance.isShowCardDetail = false;

    protected override void OnCreated() => PopupWindowManager.Instance.isShowCardDetail = true;

    protected override void OnStarted() => btnClose.Click.Add(Close);

    /// <summary>A change of scenes takes it along without closing it.</summary>
    protected override void OnDestroyed() =>
        PopupWindowManager.Instance.isShowCardDetail = PopupWindowManager.Instance.Find<UICardDetailPanel>() is not null;
}
