namespace Dusmere.ContentBuilder.Art;

using System;
using SkiaSharp;

/// <summary>
/// A cut-out that has been in the fire: its rim is eaten unevenly and glows here and there, and black has crept into the sheet.
/// </summary>
internal static class BurntEdge
{
    private const int Side = 64;
    private static readonly float[] Spots = MakeSpots();
    private static readonly SKColor Toasted = SKColor.Parse("#C98A55");
    private static readonly SKColor Charred = SKColor.Parse("#2C1C22");
    private static readonly SKColor Ember = SKColor.Parse("#FF8A3A");

    // From the figure outwards.
    private static readonly SKColor[] Tones = [SKColor.Parse("#F6EEDC"), SKColor.Parse("#F6EEDC"), Toasted, Charred];

    /// <param name="away">Pixels from the figure.</param>
    /// <param name="width">Pixels that the rim is wide where the fire has left it whole.</param>
    public static uint RimAt(int x, int y, float away, float width)
    {
        float whole = width * (0.7f + 0.3f * Spot(x / 9f, y / 9f));
        float alpha = Math.Clamp(whole + 0.5f - away, 0, 1);
        if (alpha <= 0)
        {
            return 0;
        }

        float step = Math.Clamp(away / whole, 0, 0.999f) * (Tones.Length - 1);
        var paper = Mix(Tones[(int)step], Tones[(int)step + 1], step - (int)step);
        float glow = Math.Clamp((Spot(x / 17f + 31, y / 17f + 5) - 0.45f) * 6, 0, 1) * Math.Clamp(away - whole + 3.5f, 0, 1);
        return Premultiplied(Mix(paper, Ember, glow), alpha);
    }

    /// <summary>Two flat bands, brown and black, that break off again and again.</summary>
    /// <param name="inside">Pixels from the edge of the sheet.</param>
    /// <param name="reach">Pixels that the fire has come in at most.</param>
    public static uint ScorchAt(int x, int y, float inside, float reach)
    {
        float fire = Spot(x / 24f + 11, y / 24f + 3) + 0.35f * Spot(x / 7f + 2, y / 7f + 9) - 0.45f;
        float brown = Math.Clamp(fire * reach - inside, 0, 1) * 0.4f;
        float black = Math.Clamp((fire * 1.2f - 0.45f) * reach - inside, 0, 1) * 0.8f;
        return black > 0 ? Premultiplied(Charred, Math.Max(black, brown)) : Premultiplied(Toasted, brown);
    }

    private static uint Premultiplied(SKColor colour, float alpha) =>
        (uint)(colour.Red * alpha) | (uint)(colour.Green * alpha) << 8 | (uint)(colour.Blue * alpha) << 16 | (uint)(255 * alpha) << 24;

    private static SKColor Mix(SKColor a, SKColor b, float part) => new(
        (byte)(a.Red + (b.Red - a.Red) * part),
        (byte)(a.Green + (b.Green - a.Green) * part),
        (byte)(a.Blue + (b.Blue - a.Blue) * part));

    /// <summary>Soft spots from 0 to 1, the same at every build.</summary>
    private static float Spot(float x, float y)
    {
        var (left, top) = ((int)x, (int)y);
        var (right, down) = (Ease(x - left), Ease(y - top));
        return float.Lerp(
            float.Lerp(At(left, top), At(left + 1, top), right),
            float.Lerp(At(left, top + 1), At(left + 1, top + 1), right),
            down);

        static float At(int x, int y) => Spots[(y & (Side - 1)) * Side + (x & (Side - 1))];

        static float Ease(float part) => part * part * (3 - 2 * part);
    }

    private static float[] MakeSpots()
    {
        var random = new Random(11);
        float[] spots = new float[Side * Side];
        for (int i = 0; i < spots.Length; i++)
        {
            spots[i] = (float)random.NextDouble();
        }

        return spots;
    }
}
