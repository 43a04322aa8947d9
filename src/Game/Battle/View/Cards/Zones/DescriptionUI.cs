namespace Dusmere.Game;

using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The slip at a lifted card that explains its rule words, and repeats rules that are printed too small on it.</summary>
public sealed class DescriptionUI : Component, IInterfaceElement
{
    private const float Gap = 10;
    private const float Width = 270;

    /// <summary>Below a choice three explanations have a line each; a fourth line would hide how many cards are chosen.</summary>
    private const float WidestBelow = 720;

    /// <summary>What the slip is wider than its text.</summary>
    private const float Margins = 46;

    /// <summary>How far from the middle of the screen it may stand without hiding a life bar.</summary>
    private const float Leeway = 12;

    private string? shownRules;
    private NewCard? shown;

    public Label ExtraDesc { get; set; } = null!;

    public void Show(NewCard card, Label rules, CardPose beside)
    {
        if (shown != card || shownRules != rules.Text)
        {
            (shown, shownRules) = (card, rules.Text);
            var notes = card.ExtraDescChList().Where(note => note.Length > 0).Select(CardText.Current.Emphasize);
            bool isTooSmall = rules.ShownFontSize * beside.Scale < ExtraDesc.FontSize;
            ExtraDesc.Text = string.Join("\n<size=6> </size>\n", isTooSmall ? notes.Prepend(rules.Text) : notes);
        }

        // Above a card of the hand, between the life bars; below the row of a choice, where it hides no other card.
        var rect = Object.GetOrAddRect();
        float reach = (beside.Size.Y / 2) + Gap;
        (rect.Width, rect.Pivot, rect.AnchoredPosition) = beside.Position.Y < -100
            ? (Width, new Vector2(0.5f, 0), new Vector2(float.Clamp(beside.Position.X, -Leeway, Leeway), beside.Position.Y + reach))
            : (float.Clamp(ExtraDesc.Layout.Measure(atWidth: 0).X + Margins, Width, WidestBelow),
                new Vector2(0.5f, 1), new Vector2(0, beside.Position.Y - reach));
        Object.SetActive(ExtraDesc.Text.Length > 0);
    }

    public void Hide() => Object.SetActive(false);
}
