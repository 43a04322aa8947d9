/*
 * Holds the preset that decides what a frame may cost, and lays a film grain over finished frames
 * when the preset asks for it. Changing the preset or the outlines makes the renderer forget its
 * last frame, as otherwise only areas marked as changed would be redrawn. The grain is one small
 * tile, made at its first use and then repeated across the screen.
 */
namespace Dusmere.Engine;

using System;
using SkiaSharp;

/// <summary>How much a frame may cost: one of three presets.</summary>
public sealed class Quality : IDisposable
{
    private const int GrainSize = 256;
    private const int Fibres = 9000;

    private static readonly QualityPreset[] Presets =
    [
        new(0.4f, HasShadows: false, HasGrain: false, Smoothing.None),
        new(1, HasShadows: true, HasGrain: false, Smoothing.Usual),
        new(1.6f, HasShadows: true, HasGrain: true, Smoothing.Fine),
    ];

    private SKPaint? grain;

    public static Quality Current => GameContext.Current.Get<Quality>();

    public QualityPreset Preset { get; private set; } = Presets[1];

    /// <summary>Whether materials draw outlines around pictures.</summary>
    public bool HasOutlines { get; private set; } = true;

    /// <summary>Takes the preset of a level: 0 is the cheapest, 1 the usual one, 2 the finest.</summary>
    public void Select(int level)
    {
        // Levels out of range take the nearest preset: -1 gives the first, 7 the last.
        Preset = Presets[Math.Clamp(level, 0, Presets.Length - 1)];
        Painter.Current.IsSmooth = Preset.Smoothing != Smoothing.None;
        Renderer.Current.ForgetFrame();
    }

    public void ShowOutlines(bool areShown)
    {
        HasOutlines = areShown;
        Renderer.Current.ForgetFrame();
    }

    public void Dispose() => grain?.Dispose();

    /// <summary>Lays the grain over a part of the finished frame.</summary>
    internal void DrawGrain(SKCanvas canvas, SKRect area)
    {
        if (Preset.HasGrain)
        {
            // The tile repeats from the canvas origin, not from the area, so a redrawn part joins
            // the grain around it as long as the caller has reset the matrix.
            canvas.DrawRect(area, grain ??= MakeGrain());
        }
    }

    private static SKPaint MakeGrain()
    {
        // The fixed seed gives the same sequence of fibres at each making.
        var random = new Random(3);
        using var surface = SKSurface.Create(new SKImageInfo(GrainSize, GrainSize, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var fibre = new SKPaint { IsAntialias = true, StrokeWidth = 1 };
        for (int i = 0; i < Fibres; i++)
        {
            // The upper bound is exclusive: alpha runs from 3 to 11 of 255.
            fibre.Color = (i % 2 == 0 ? SKColors.White : SKColors.Black).WithAlpha((byte)random.Next(3, 12));
            var (x, y) = (random.Next(GrainSize), random.Next(GrainSize));
            surface.Canvas.DrawLine(x, y, x + random.Next(-4, 5), y + random.Next(-4, 5), fibre);
        }

        using var tile = surface.Snapshot();
        return new SKPaint { Shader = tile.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat) };
    }
}
