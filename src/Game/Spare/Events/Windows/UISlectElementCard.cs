namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>Element cards in a zigzag. The chosen one is explained, and handed to the opener if the hero holds its recipe.</summary>
[TemplatePath("PopWindow/UISlectElementCard")]
public sealed class UISlectElementCard : PopupWindow
{
    private const float Raise = 120;

    private NewCard? chosen;

    public UISlectElementCard() => isOpaque = false;

    /// <summary>Each item has a "Place" with an "Outline", a "Card" and a button "Pick".</summary>
    public UIContainer Cards { get; set; } = null!;

    public Label NameText { get; set; } = null!;

    public Label DescText { get; set; } = null!;

    public ActionButton BtnConfirm { get; set; } = null!;

    /// <summary>The opener fills it.</summary>
    public List<int> CardList { get; } = [];

    public Action<int>? OnSelect { get; set; }

    public void Confirm()
    {
        if (chosen?.CanUpgradeThisElementsCard() == true)
        {
            Close();
            OnSelect?.Invoke(chosen.id);
        }
    }

    protected override void OnStarted() => Cards.Fresh(DeckList.Rows(CardList), (item, card, place) =>
    {
        item.Name = "Offer" + place;
        item.Child(0).LocalPosition += new Vector3(0, place % 2 * Raise, 0);
        item.Need<CardItem>("Place/Card").ShowCard(card);
        item.Need<Button>("Place/Pick").Click.Add(() => Choose(item, card));
        if (place == 0)
        {
            Choose(item, card);
        }
    });

    private void Choose(SceneObject chosenItem, NewCard card)
    {
        chosen = card;
        Cards.items.ForEach(item => item.Need<Image>("Place/Outline").Enabled = item == chosenItem);
        NameText.Text = card.PlainName();
        DescText.Text = string.Join('\n', card.ExtraDescChList().Prepend(chosenItem.Need<CardItem>("Place/Card")._description.Text));
        BtnConfirm.Show(ElementText.Recipe(card.GetElementsRecipe()), card.CanUpgradeThisElementsCard());
    }
}
