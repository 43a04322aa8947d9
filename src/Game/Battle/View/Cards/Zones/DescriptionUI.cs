namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The slip at a lifted card that explains its rule words.</summary>
public sealed class DescriptionUI : Component, IInterfaceElement
{
    private const float Gap = 10;

    private NewCard? shown;

    public Label ExtraDesc { get; set; } = null!;

    public void Show(NewCard card, CardPose beside)
    {
        if (shown != card)
        {
            shown = card;
            List<string> notes = card.ExtraDescChList().FindAll(note => note.Length > 0);
            ExtraDesc.Text = string.Join("\n<size=6> </size>\n", notes.Select(CardText.Current.Emphasize));
        }

        // Above a card of the hand, where it hides neither life bar; beside any other, where there is more room.
        RectPlacement rect = Object.GetOrAddRect();
        Vector2 corner = (beside.Size / 2) + new Vector2(Gap);
        float side = beside.Position.X <= 0 ? 1 : -1;
        (rect.Pivot, rect.AnchoredPosition) = beside.Position.Y < -100
            ? (new Vector2(0.5f, 0), beside.Position + corner with { X = 0 })
            : (new Vector2((1 - side) / 2, 1), beside.Position + new Vector2(corner.X * side, corner.Y - Gap));
        Object.SetActive(ExtraDesc.Text.Length > 0);
    }

    public void Hide() => Object.SetActive(false);
}
