namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The slip beside a lifted card that explains its rule words; it hangs on the side where there is more room.</summary>
public sealed class DescriptionUI : Component, IInterfaceElement
{
    private const float Gap = 4;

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

        // It stands on the card's lower edge at the foot of the screen, and hangs from its upper edge elsewhere.
        RectPlacement rect = Object.GetOrAddRect();
        bool isOnRight = beside.Position.X <= 0;
        bool isLow = beside.Position.Y < -100;
        rect.Pivot = new Vector2(isOnRight ? 0 : 1, isLow ? 0 : 1);
        rect.AnchoredPosition = beside.Position + new Vector2(((beside.Size.X / 2) + Gap) * (isOnRight ? 1 : -1.1f), isLow ? 36 : beside.Size.Y / 2);
        Object.SetActive(ExtraDesc.Text.Length > 0);
    }

    public void Hide() => Object.SetActive(false);
}
