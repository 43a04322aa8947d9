namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>
/// A card on every screen outside of battles. <see cref="ExploreView_Card"/> draws its face; this adds the explanations
/// beside it, the locked look, the large view on a tap, and its movements (CardItem.Animations.cs).
/// </summary>
public sealed partial class CardItem : Component, IInterfaceElement
{
    private ExploreView_Card? face;

    private bool _canShowDetailPanel = true;

    /// <summary>Covers the card until one is shown.</summary>
    public Image? MaskImage { get; set; }

    /// <summary>The body: it turns grey with all its pictures while the card is locked.</summary>
    public SceneObject CardSprite { get; set; } = null!;

    public SceneObject? _light { get; set; }

    public SceneObject? _outLine { get; set; }

    public SceneObject? _bubble { get; set; }

    /// <summary>Shown around a chosen card.</summary>
    public SceneObject ChoseOutLine { get; set; } = null!;

    /// <summary>Panels that explain keywords, each with its text as first child.</summary>
    public List<SceneObject> _extraDescPanel { get; set; } = [];

    public SceneObject EffectContainer { get; set; } = null!;

    public Label _description { get; set; } = null!;

    public float cardFadeDuration { get; set; } = 0.1f;

    /// <summary>Tapped for the large view.</summary>
    public Button _descBtn { get; set; } = null!;

    public int _thiscardID { get; private set; }

    public NewCard? _card { get; private set; }

    public void ShowCard(int cardID)
    {
        _thiscardID = cardID;
        ShowCard(ConfigureManager.Instance.GetNewCard(cardID));
        CloseLockView();
    }

    public void ShowCard(NewCard? card)
    {
        if (card is null)
        {
            return;
        }

        MaskImage?.Object.SetActive(false);
        _thiscardID = card.id;
        face ??= Get<ExploreView_Card>();
        face?.ShowCardFaceExplore(card.id);
        Object.LocalScale = Vector3.One;
        _card = card;
        _light?.SetActive(false);
        _outLine?.SetActive(false);
        _bubble?.SetActive(false);
        FadeCard(cardFadeDuration);
        _descBtn.Interactable = true;
        _descBtn.Enabled = true;
        _descBtn.Click.Remove(ShowDetail);
        _descBtn.Click.Add(ShowDetail);
    }

    /// <summary>Shows a card that cannot be had yet.</summary>
    public void ShowLock(int cardId, bool needLockDes, bool HideDes)
    {
        ShowCard(cardId);
        if (needLockDes)
        {
            _description.Text = LocalizationManager.Instance.GetString("UILock");
        }

        if (!HideDes)
        {
            RestDescription(false, false, Vector3.Zero);
        }

        SetBodyMaterial(MatExtern.GetLockMat());
    }

    public void CloseLockView() => SetBodyMaterial(null);

    /// <summary>Opens the large view; it keeps the back key from the windows below while it is open.</summary>
    public void ShowDetail()
    {
        if (_canShowDetailPanel && PopupWindowManager.Instance.showPopupWindow<UICardDetailPanel>() is { } panel)
        {
            panel.Show(_thiscardID);
        }
    }

    public void CloseClickDetailPanel() => _canShowDetailPanel = false;

    /// <summary>Shows or hides the panels that the card has explanations for; the others are hidden.</summary>
    public void ExtraDescSetActive(bool isActive)
    {
        if (_thiscardID == 0 || _extraDescPanel.Count == 0)
        {
            return;
        }

        string? text = ConfigureManager.Instance.GetNewCard(_thiscardID)?.extraText;
        int count = text.IsHasContent() ? text.ToParaList('|').Count : 0;
        for (int i = 0; i < _extraDescPanel.Count; i++)
        {
            _extraDescPanel[i].SetActive(isActive && i < count);
        }
    }

    public void RestDescription(bool needMirror, bool hideExtra, Vector3 specialOffset)
    {
        ExtraDescSetActive(false);
        if (needMirror)
        {
            SetExtraDescPanelMirror();
        }

        if (specialOffset != Vector3.Zero)
        {
            foreach (var panel in _extraDescPanel)
            {
                panel.LocalPosition = panel.LocalPosition with { Y = specialOffset.Y };
            }
        }
    }

    /// <summary>Puts the explanations on the other side of the card; their texts stay readable.</summary>
    public void SetExtraDescPanelMirror()
    {
        if (_extraDescPanel.Count == 0 || _extraDescPanel[0].Parent is not { } group)
        {
            return;
        }

        var mirror = new Vector3(-1, 1, 1);
        group.LocalPosition = group.LocalPosition with { X = -245 };
        foreach (var panel in _extraDescPanel)
        {
            panel.LocalScale = mirror;
            panel.Child(0).LocalScale = mirror;
        }
    }

    public void HideCardDescription() => ExtraDescSetActive(false);

    private void SetBodyMaterial(Material? material) =>
        CardSprite.GetAllBelow<Image>(includeHidden: true).ForEach(image => image.Material = material);
}
