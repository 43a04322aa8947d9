namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>
/// What the back of a card in the monster's hand gives away: its picture, and how hard it will strike or shield, or else what it prepares.
/// </summary>
public sealed class CardPlan : Component, IInterfaceElement
{
    private static readonly Color LeftOver = Color.Parse("73738F");

    private Sprite? ownMark;

    public Image Picture { get; set; } = null!;

    public Image Mark { get; set; } = null!;

    public Label Points { get; set; } = null!;

    public BlockedTag Blocked { get; set; } = null!;

    /// <summary>On a card that neither strikes nor shields: what kind of preparation it is.</summary>
    public Image Sign { get; set; } = null!;

    /// <summary>A card that stays in the hand this turn lies in the dark.</summary>
    public void ShowLeftOver(bool isLeftOver) => Picture.Color = Mark.Color = Sign.Color = isLeftOver ? LeftOver : Color.White;

    public void Show(NewCard card, Sprite? picture)
    {
        (Picture.Sprite, Sign.Sprite, ownMark) = (picture, CardFace.SignOf(card), CardFace.MarkOf(card));
        ShowMark(isStriking: false);
    }

    /// <summary>
    /// A card that only prepares something may still strike in the end, by what it brings along: then that is what counts.
    /// </summary>
    public void ShowMark(bool isStriking)
    {
        Mark.Sprite = ownMark ?? (isStriking ? CardFace.MarkOfBlow() : null);
        Points.Object.SetActive(Mark.Sprite is not null);
        Sign.Object.SetActive(Mark.Sprite is null);
    }
}
