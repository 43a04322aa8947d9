/*
 * ShowCardFaceExplore looks the id up in the configuration, keeps the card in configCard and draws
 * the face, the outline and the explanations from it. An unknown id returns before anything is
 * touched, so the card shown earlier stays.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A card outside of battles: its <see cref="CardFace"/>, its outline and the texts that explain its words.</summary>
public sealed partial class ExploreView_Card : Component, IInterfaceElement
{
    public CardFace cardFace { get; set; } = null!;

    public Image ChoseOutLine { get; set; } = null!;

    public List<Label> _extraDesc { get; set; } = [];

    public NewCard? configCard { get; private set; }

    public void ShowCardFaceExplore(int ID)
    {
        if (ConfigureManager.Instance.GetNewCard(ID) is not { } card)
        {
            return;
        }

        configCard = card;
        cardFace.Show(card);
        ChoseOutLine.Sprite = card.GetOutlight();
        var lines = card.ExtraDescChList();
        // The loop runs over the labels, not the lines: with three labels and two lines the third
        // is emptied, and lines beyond the last label are dropped.
        for (int i = 0; i < _extraDesc.Count; i++)
        {
            _extraDesc[i].Text = i < lines.Count ? CardText.Current.Emphasize(lines[i]) : "";
        }
    }
}
