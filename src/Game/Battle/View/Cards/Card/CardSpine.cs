namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A card's name written downward on its left edge, like a book's title: a full hand leaves no more of it to be seen.</summary>
public sealed class CardSpine : Component, IInterfaceElement
{
    public Label Title { get; set; } = null!;

    public void Show(CardFace face)
    {
        Title.Text = string.Join('\n', face.Title.Text.Replace("·", "").EnumerateRunes());
        Title.Color = face.Title.Color;
    }
}
