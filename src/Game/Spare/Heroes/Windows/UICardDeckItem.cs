namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A card as a strip in the colour of its type, with its name and its cost.</summary>
public sealed class UICardDeckItem : Component, IInterfaceElement
{
    public Image _bg { get; set; } = null!;

    public Label _name { get; set; } = null!;

    public Image _icon { get; set; } = null!;

    public Label _cost { get; set; } = null!;

    public SceneObject _select { get; set; } = null!;

    public Sprite _mana { get; set; } = null!;

    public Sprite _action { get; set; } = null!;

    /// <summary>The colour used last, which a type without one of its own keeps.</summary>
    public Color UseColor { get; set; }

    public void ShowItem(NewCard card)
    {
        bool costsMana = card.manaCost > 0;
        int cost = costsMana ? card.manaCost : card.actionCost;
        _name.Text = card.PlainName();
        _bg.Color = GetColor((CardType)card.cardType);
        _icon.Object.SetActive(cost >= 0);
        _icon.Sprite = costsMana ? _mana : _action;
        _cost.Text = $"{cost}";
    }

    public Color GetColor(CardType type) => UseColor = type switch
    {
        CardType.Attack => Color.Parse("97408A"),
        CardType.Magic => Color.Parse("704491"),
        CardType.Mana => Color.Parse("39568A"),
        CardType.Counter => Color.Parse("B86E3D"),
        CardType.Equipment => Color.Parse("C49056"),
        CardType.Prayer => Color.Parse("D5D588"),
        CardType.Action => Color.Parse("3B8D80"),
        CardType.Curse => Color.Black,
        CardType.Item => Color.Parse("A2BFCA"),
        _ => UseColor,
    };
}
