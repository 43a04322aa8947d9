namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.SpritesUtils;

/// <summary>Draws a card's face outside of battles. Any part may be missing on a layout.</summary>
public sealed class ExploreView_Card : Component, IInterfaceElement
{
    private static readonly Color DarkTape = Color.Parse("40406A");

    public NewCard? configCard { get; private set; }

    public SceneObject? cardFace { get; set; }

    public SceneObject? cardBack { get; set; }

    public Label? _name { get; set; }

    public Label? _description { get; set; }

    public Image? _icon { get; set; }

    public Image? frame { get; set; }

    /// <summary>The rarity mark.</summary>
    public Image? _level { get; set; }

    public Image? imgSpecialMark { get; set; }

    public Image? imgSpecialMarkBkg { get; set; }

    public Image? attackOrShieldIcon { get; set; }

    public Label? attackOrShieldNum { get; set; }

    /// <summary>The strip that the name stands on.</summary>
    public Image? tape { get; set; }

    public Label? _costNum { get; set; }

    public Image? ChoseOutLine { get; set; }

    public Image? OutLine { get; set; }

    /// <summary>Texts that explain keywords.</summary>
    public List<Label> _extraDesc { get; set; } = [];

    public void ShowCardFaceExplore(int ID)
    {
        ExploreShowCardFace(ID);
        ShowConfigCard(ID);
    }

    public void ExploreShowCardFace(int ID)
    {
        if (ConfigureManager.Instance.GetNewCard(ID) is not { } card)
        {
            return;
        }

        configCard = card;
        cardFace?.SetActive(true);
        cardBack?.SetActive(false);
        if (_name is not null)
        {
            _name.Text = card.IsUpgradeCard() ? card.NameCH() : OnPaper(card.NameCH());
            _name.Color = card.GetCardNameColor();
            _name.Material = card.IsUpgradeCard() ? MatExtern.GetMatWhiteOuter1(_name.Font) : null;
        }

        bool hasMark = card.IsNeedShowAttackOrShieldIcon();
        attackOrShieldIcon?.Object.SetActive(hasMark);
        if (hasMark)
        {
            Show(attackOrShieldIcon, card.GetAttackOrShieldIcon());
        }

        attackOrShieldNum?.Text = hasMark ? card.CardfaceNum.ToString(CultureInfo.InvariantCulture) : "";
        Show(tape, card.GetTapeSprite());

        // The name of an upgraded card is written light.
        tape?.Color = card.IsUpgradeCard() ? DarkTape : Color.White;
        Show(_icon, SpritesLoader.Instance.GetSprite("CardPicture", card.picture ?? ""));
        Show(frame, card.GetFrame());
        Show(ChoseOutLine, card.GetOutlight());
        Show(OutLine, card.GetOutlight());
        if (_level is not null)
        {
            _level.Sprite = card.GetCardLv();
            _level.Enabled = _level.Sprite is not null;
        }

        bool isSpecial = !string.IsNullOrWhiteSpace(card.specialMark) && card.specialMark != StringExtend.EmptyCell;
        imgSpecialMark?.Object.SetActive(isSpecial);
        imgSpecialMarkBkg?.Object.SetActive(isSpecial);
        if (isSpecial)
        {
            Show(imgSpecialMark, SpriteSets.Current.Get("CardFactions", card.specialMark!));
            Show(imgSpecialMarkBkg, card.GetSpecialMarkBkg());
        }
    }

    /// <summary>Cost and texts.</summary>
    public void ShowConfigCard(int ID)
    {
        if (configCard is not { } card)
        {
            return;
        }

        if (card.costIconType != 0)
        {
            _costNum?.Text = (card.costIconType == 1 ? card.manaCost : card.actionCost).ToString(CultureInfo.InvariantCulture);
        }

        _description?.Text = TextForm.Fill(OnPaper(card.DescCH()), [.. card.dynamicDefault.ToParaList('|')]);
        List<string> lines = card.ExtraDescChList();
        for (int i = 0; i < _extraDesc.Count; i++)
        {
            _extraDesc[i].Text = i < lines.Count ? lines[i] : "";
        }
    }

    /// <summary>Blackens the card: it is not known yet.</summary>
    public void MaskCard() => Paint(Color.Black);

    public void UnMaskCard() => Paint(Color.White);

    /// <summary>The light colour of an element's words cannot be read on paper.</summary>
    private static string OnPaper(string text) => text.Replace(CardExtern.ElementAffixDescColor, "#17756F", StringComparison.Ordinal);

    private static void Show(Image? image, Sprite? sprite)
    {
        if (image is not null && sprite is not null)
        {
            image.Sprite = sprite;
        }
    }

    private void Paint(Color color)
    {
        foreach (InterfaceVisual visual in Object.GetAllBelow<InterfaceVisual>(includeHidden: true))
        {
            visual.Color = color;
        }
    }
}
