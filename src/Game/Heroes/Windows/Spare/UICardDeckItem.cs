namespace Dusmere.Game;

using System;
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
        var type = (CardType)card.cardType;
        _name.Text = card.NameCH();
        _bg.Color = GetColor(type);
        _icon.Object.SetActive(type is CardType.Action or CardType.Magic);
        _icon.Sprite = type == CardType.Action ? _action : _mana;
        _cost.Text = $"{(type == CardType.Action ? card.actionCost : card.manaCost)}";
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
