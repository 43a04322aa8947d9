namespace Dusmere.Game;

using System;
using System.Linq;
using Dusmere.Engine;

/// <summary>Lists characters by their width in a label's font, the narrowest first.</summary>
public sealed class ResourceCheck : Component
{
    private const int Columns = 6;

    /// <summary>Copied for every character.</summary>
    public Label fontLabel { get; set; } = null!;

    /// <summary>Which characters: a Chinese font has too many to list them all.</summary>
    public string Characters { get; set; } = "";

    /// <summary>Made as high as the list.</summary>
    public SceneObject? content { get; set; }

    /// <summary>Of one line.</summary>
    public int height { get; set; } = 150;

    protected override void OnStarted()
    {
        var face = Fonts.Current.Get(fontLabel.Font);
        var glyphs = Characters
            .Select(sign => (Sign: sign, Advance: MathF.Round(face.AdvanceOf(sign) * fontLabel.FontSize)))
            .OrderBy(static glyph => glyph.Advance);
        foreach ((char sign, float advance) in glyphs)
        {
            fontLabel.Object.Copy(fontLabel.Object.Parent).Get<Label>()!.Text = $"{advance}: [{sign}]";
            Debug.Log($"{sign}: {advance}");
        }

        fontLabel.Object.SetActive(false);
        if (content?.Rect is { } place)
        {
            place.SizeDelta = place.SizeDelta with { Y = (height * Characters.Length / Columns) + 2 };
        }
    }
}
