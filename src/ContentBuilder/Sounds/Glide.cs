namespace Dusmere.ContentBuilder;

using System;
using System.Globalization;

/// <summary>A value that may run from one end to another over a sound: "440", "E5", "900>300", or "x2" for twice the note played.</summary>
internal readonly record struct Glide(float From, float To, bool IsRelative)
{
    public static Glide Parse(string text)
    {
        bool isRelative = text.StartsWith('x');
        string[] ends = text.TrimStart('x').Split('>');
        return new Glide(Hertz(ends[0]), Hertz(ends[^1]), isRelative);
    }

    /// <summary>The frequency of a note name such as "C#4", or a plain number.</summary>
    public static float Hertz(string text)
    {
        int tone = "C D EF G A B".IndexOf(text[0], StringComparison.Ordinal);
        if (tone < 0 || !char.IsLetter(text[0]))
        {
            return float.Parse(text, CultureInfo.InvariantCulture);
        }

        int at = 1;
        if (text.Length > 1 && text[1] is '#' or 'b')
        {
            tone += text[at++] == '#' ? 1 : -1;
        }

        int octave = int.Parse(text.AsSpan(at), CultureInfo.InvariantCulture);
        return 440 * MathF.Pow(2, (tone - 9 + ((octave - 4) * 12)) / 12f);
    }

    /// <summary>The value at a part of the way; pitches glide by ratio.</summary>
    public float At(float part) => From == To ? From : From * MathF.Pow(To / From, part);

    public Glide Of(float note) => IsRelative ? new Glide(From * note, To * note, false) : this;
}
