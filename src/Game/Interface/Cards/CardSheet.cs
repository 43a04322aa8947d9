/*
 * Lays out up to thirty card faces in a grid of ten by three, chosen by the "cards" option.
 * CheckOption rejects words that OnStarted couldn't use; OnStarted then splits the option again,
 * filters and sorts the configured cards, and makes one CardFace from the template for each.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>
/// For those who draw and write cards: thirty real faces side by side. <c>--scene CardSheet --cards 101</c> begins at an id,
/// <c>--cards 101,205,1003</c> shows just these; ",grey" takes the colour away and ",base" leaves upgrades out.
/// </summary>
public sealed class CardSheet : Component, IInterfaceElement
{
    private const int Columns = 10;
    private const int Rows = 3;

    public Template Face { get; set; } = null!;

    public static void CheckOption(string? cards)
    {
        // A null option passes. An empty word doesn't, so "101," is refused, as are signs, spaces
        // and numbers too large for an int.
        if (cards?.Split(',')
            .FirstOrDefault(static word => word is not ("grey" or "base")
                && !int.TryParse(word, NumberStyles.None, CultureInfo.InvariantCulture, out _)) is { } wrong)
        {
            throw new FormatException($"--cards needs ids of cards, \"grey\" or \"base\", not \"{wrong}\".");
        }
    }

    protected override void OnStarted()
    {
        string[] words = (Host.Current?.Options["cards"] ?? "").Split(',');
        List<int> ids =
        [
            .. words
                .Where(word => word.Length > 0 && word.All(char.IsAsciiDigit))
                .Select(word => int.Parse(word, CultureInfo.InvariantCulture)),
        ];
        // Two or more ids select exactly those cards; a single one is the lowest id shown, and
        // with none the start is 0.
        IEnumerable<NewCard> cards = ConfigureManager.Instance.newCardConfig.Values
            .Where(card => ids.Count > 1 ? ids.Contains(card.id) : card.id >= ids.FirstOrDefault())
            .Where(card => !words.Contains("base") || card.preLvCard == 0)
            .OrderBy(card => card.id);

        var cell = Object.GetOrAddRect().Size / new Vector2(Columns, Rows);
        foreach ((int place, var card) in cards.Take(Columns * Rows).Index())
        {
            var face = Face.Make(card.id.ToString(CultureInfo.InvariantCulture), Object);
            face.Get<CardFace>()!.Show(card);
            // The tighter of width and height decides, so the face keeps its proportions; 0.92
            // leaves a gap between neighbours.
            face.LocalScale = new Vector3(Math.Min(cell.X / CardFace.Width, cell.Y / CardFace.Height) * 0.92f);
            // Counts cells from the middle: columns run from -4.47 to 4.53, rows from 1 at the top
            // to -1.
            var steps = new Vector2((place % Columns) - ((Columns - 1.06f) / 2), ((Rows - 1) / 2f) - (place / Columns));
            face.LocalPosition = new Vector3(cell * steps, 0);
            if (words.Contains("grey"))
            {
                face.GetAllBelow<Image>().ForEach(image => image.OwnMaterial.SetNumber(Material.GrayIntensity, 1));
            }
        }
    }
}
