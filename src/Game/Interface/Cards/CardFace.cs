namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The face of a card, the same in a battle and in every window. A battle writes its own numbers over the printed ones.</summary>
public sealed partial class CardFace : Component, IInterfaceElement
{
    public const float Width = 200;
    public const float Height = 283;

    private const int RarestLevel = 3;

    private static readonly Color Ink = Color.Parse("2A1C16");
    private static readonly Color Better = Color.Parse(CardText.Better);
    private static readonly Color Worse = Color.Parse(CardText.Worse);

    public Image Frame { get; set; } = null!;

    /// <summary>The sunburst that stands behind the subject of the rarest cards.</summary>
    public Image Rays { get; set; } = null!;

    public Image Picture { get; set; } = null!;

    /// <summary>The strip that the name stands on.</summary>
    public Image Tape { get; set; } = null!;

    public Label Title { get; set; } = null!;

    public Label Rules { get; set; } = null!;

    public Image Seal { get; set; } = null!;

    public Label Cost { get; set; } = null!;

    /// <summary>Sword, star or shield.</summary>
    public Image Mark { get; set; } = null!;

    public Label Points { get; set; } = null!;

    public Image Rarity { get; set; } = null!;

    public Image SpecialMark { get; set; } = null!;

    public Image SpecialMarkBack { get; set; } = null!;

    /// <summary>
    /// Writes damage or shield, coloured by how it stands to the usual number, if there is one. Green is always good news for the player.
    /// Without points only a battle can tell what the card deals.
    /// </summary>
    public static void WritePoints(Label label, int? points, int usual, bool isMonsters = false)
    {
        label.Text = points?.ToString(CultureInfo.InvariantCulture) ?? "?";
        label.Color = usual == 0 || points == usual ? Ink : (points > usual) != isMonsters ? Better : Worse;
    }

    /// <summary>The points of a card that isn't in play. None stands for a printed 0.</summary>
    public static int? AsPrinted(int number) => number == 0 ? null : number;

    /// <summary>The large pictures of a face.</summary>
    public static IEnumerable<Sprite?> PicturesOf(NewCard card) => [card.GetFrame(), PictureOf(card), card.GetTapeSprite()];

    public void Show(NewCard card)
    {
        bool isUpgraded = card.IsUpgradeCard();
        Frame.Sprite = card.GetFrame();
        ShowPart(Rays, card.CardLevel >= RarestLevel ? Part("Rays") : null);
        Picture.Sprite = PictureOf(card);
        Tape.Sprite = isUpgraded ? Part("TapeUpgraded") : card.GetTapeSprite();
        Title.Text = card.PlainName();
        Title.Color = isUpgraded ? Ink : card.GetCardNameColor();
        Rules.Text = CardText.Current.Rules(card);

        ShowPart(Seal, card.costIconType == 0 ? null : Part(card.costIconType == 1 ? "CostMana" : "CostAction"));
        int cost = card.costIconType == 1 ? card.manaCost : card.actionCost;
        ShowCost(cost, cost, isTooDear: false);
        ShowPart(Mark, MarkOf(card));
        WritePoints(Points, AsPrinted(card.CardfaceNum), card.CardfaceNum);

        bool isSpecial = card.specialMark.IsHasContent();
        ShowPart(Rarity, card.GetCardLv());
        ShowPart(SpecialMark, isSpecial ? Part(card.specialMark!) : null);
        ShowPart(SpecialMarkBack, isSpecial ? card.GetSpecialMarkBkg() : null);
    }

    public void ShowCost(int cost, int printed, bool isTooDear)
    {
        Cost.Text = Math.Max(cost, 0).ToString(CultureInfo.InvariantCulture);
        Cost.Color = isTooDear ? Worse : cost < printed ? Better : Ink;
    }

    internal static Sprite? MarkOf(NewCard card) =>
        card.IsNeedShowAttackOrShieldIcon() ? Part(card.CardfaceMark.ToString(CultureInfo.InvariantCulture)) : null;

    internal static Sprite? MarkOfBlow() => Part("1");

    /// <summary>What a card prepares that has no number. One that a monster has taken from the hero passes as a trick.</summary>
    internal static Sprite? SignOf(NewCard card) => Part(card.specialMark.IsHasContent() ? card.specialMark! : "PlanTrick");

    private static Sprite? PictureOf(NewCard card) =>
        card.picture.IsHasContent() ? SpriteSets.Current.Get("CardPicture", card.picture) : null;

    private static Sprite? Part(string name) => SpriteSets.Current.Get("CardFactions", name);

    private static void ShowPart(Image image, Sprite? sprite)
    {
        image.Sprite = sprite;
        image.Object.SetActive(sprite is not null);
    }
}
