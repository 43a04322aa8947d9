namespace Dusmere.ContentBuilder.Art;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;

/// <summary>How a picture is finished: the values of set.yaml, the later rules over the earlier ones.</summary>
internal sealed record SpriteSettings
{
    /// <summary>Width of the paper-white cut-out rim, in units.</summary>
    public float Rim { get; init; }

    /// <summary>How far the picture lifts off the page: softness and offset of its shadow, in units.</summary>
    public float Shadow { get; init; }

    /// <summary>Strength of the paper grain, 0 to 1.</summary>
    public float Grain { get; init; } = 0.05f;

    /// <summary>Pixels a unit.</summary>
    public float Scale { get; init; } = 2;

    /// <summary>The point that stands at the object's position, 0..1 from the lower left corner.</summary>
    public float PivotX { get; init; } = 0.5f;
    public float PivotY { get; init; } = 0.5f;

    /// <summary>Unstretched edges of a nine-slice picture, in units: left, bottom, right, top.</summary>
    public IReadOnlyList<float> Border { get; init; } = [0, 0, 0, 0];

    /// <summary>Part of a jointed figure: no rim of its own, but a silhouette "name@rim" beside it.</summary>
    public float Part { get; init; }

    /// <summary>Further names under which the game asks for the same picture.</summary>
    public IReadOnlyList<string> Also { get; init; } = [];

    /// <summary>For a whole set: units of more room round the darker twins of its pictures; without it they have none.</summary>
    public float? Twin { get; init; }

    /// <summary>The rim has been in the fire.</summary>
    public bool IsBurnt { get; init; }

    /// <summary>For a whole set: no atlas, each picture is unpacked by itself while it is seen.</summary>
    public bool Apart { get; init; }

    public SpriteSettings With(string key, string value)
    {
        if (key == "apart")
        {
            return this with { Apart = bool.Parse(value) };
        }

        if (key == "also")
        {
            return this with { Also = value.Split(' ', StringSplitOptions.RemoveEmptyEntries) };
        }

        float[] numbers = value.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries)
            .Select(text => float.Parse(text, CultureInfo.InvariantCulture)).ToArray();
        return key switch
        {
            "rim" => this with { Rim = numbers[0] },
            "shadow" => this with { Shadow = numbers[0] },
            "grain" => this with { Grain = numbers[0] },
            "scale" => this with { Scale = numbers[0] },
            "pivot" => this with { PivotX = numbers[0], PivotY = numbers[1] },
            "border" => this with { Border = numbers.Length == 1 ? [.. Enumerable.Repeat(numbers[0], 4)] : [.. numbers.Take(4)] },
            "twin" => this with { Twin = numbers[0] },
            "part" => this with { Part = numbers[0] },
            _ => throw new FormatException($"unknown setting \"{key}\""),
        };
    }
}
