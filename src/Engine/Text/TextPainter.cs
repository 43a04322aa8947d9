/*
 * Draws the glyph blobs of a text in two steps that the caller orders: first the shadow and
 * outline of all blobs, then their faces. The paints are shared between calls, so each method sets
 * the color it needs right before drawing.
 */
namespace Dusmere.Engine;

using System;
using SkiaSharp;

/// <summary>The paints for texts: face, outline and shadow, as their material says.</summary>
internal sealed class TextPainter : IDisposable
{
    private readonly SKPaint face = new() { IsAntialias = true };
    private readonly SKPaint outline = new() { IsAntialias = true, IsStroke = true, StrokeJoin = SKStrokeJoin.Round };

    public static TextPainter Current => GameContext.Current.Get<TextPainter>();

    /// <summary>
    /// Shared by the layouts, each of which must build its run before another is begun.
    /// </summary>
    public SKTextBlobBuilder Builder { get; } = new();

    /// <summary>What lies behind the letters: all of it is drawn before any letter.</summary>
    public void DrawBack(SKCanvas canvas, SKTextBlob text, float x, float y, float size, Material? material, float alpha)
    {
        if (material is null)
        {
            return;
        }

        // The offset is a part of the font size: 0.05 at size 40 moves the shadow 2 units right
        // and down.
        if (material.Shadow is { Offset: > 0 } shadow)
        {
            face.Color = shadow.Color.WithAlpha(shadow.Color.A * alpha).ToPixel();
            canvas.DrawText(text, x + (shadow.Offset * size), y + (shadow.Offset * size), face);
        }

        if (material.Outline is { Width: > 0 } line)
        {
            outline.Color = line.Color.WithAlpha(line.Color.A * alpha).ToPixel();
            // A stroke lies half inside the letter, where the face covers it later, so the width
            // is doubled.
            outline.StrokeWidth = line.Width * size * 2;
            canvas.DrawText(text, x, y, outline);
        }
    }

    public void DrawFace(SKCanvas canvas, SKTextBlob text, float x, float y, Material? material, Color color, float alpha)
    {
        if (material is not null)
        {
            color *= material.Tint;
        }

        face.Color = color.WithAlpha(color.A * alpha).ToPixel();
        canvas.DrawText(text, x, y, face);
    }

    public void Dispose()
    {
        face.Dispose();
        outline.Dispose();
        Builder.Dispose();
    }
}
