namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>
/// How visuals are coloured and worked over, as numbers and colours by name. Those with an effect stand below as constants;
/// any other name is only kept for whoever asks.
/// </summary>
public sealed class Material(string name) : IAsset
{
    /// <summary>0 in colour to 1 grey.</summary>
    public const string GrayIntensity = "_GrayIntensity";

    /// <summary>0 gone to 1 whole; in between it is burnt away like paper.</summary>
    public const string DissolvePower = "_DissolvePower";

    /// <summary>Another name for <see cref="DissolvePower"/>.</summary>
    public const string DissolveIntensity = "_DissolveIntensity";

    /// <summary>Grows from nothing at 0 to the whole size at half a turn (3.14), quickly at first.</summary>
    public const string ScaleSpeed = "_ScaleSpeed";

    public const string OutlineWidth = "_OutlineWidth";

    public const string OutlineColor = "_OutlineColor";

    public const string ShadowOffset = "_ShadowOffset";

    public const string ShadowColor = "_ShadowColor";

    /// <summary>The colours that multiply what is drawn.</summary>
    private static readonly string[] TintNames = ["_Color", "_ColorX", "_FaceColor"];

    private readonly Dictionary<string, float> numbers = [];
    private readonly Dictionary<string, Color> colors = [];

    public string Name { get; } = name;

    /// <summary>How much is left of it, from 0 to 1.</summary>
    public float Shown { get; private set; } = 1;

    public float Gray { get; private set; }

    /// <summary>Factor of the drawn size.</summary>
    public float Scale { get; private set; } = 1;

    public Color Tint { get; private set; } = Color.White;

    /// <summary>The width counts in units for pictures and in font sizes for texts.</summary>
    public (float Width, Color Color) Outline { get; private set; } = (0, Color.White);

    /// <summary>To the lower right, in font sizes; texts only.</summary>
    public (float Offset, Color Color) Shadow { get; private set; } = (0, Color.Black);

    /// <summary>The visual whose own copy this is, or none for a shared one.</summary>
    internal Visual? Owner { get; init; }

    /// <summary>A copy that nobody else uses.</summary>
    /// <summary>A number that changes with what it does.</summary>
    internal int Look { get; private set; }

    public Material Copy() => CopyFor(null);

    public bool Has(string property) => numbers.ContainsKey(property) || colors.ContainsKey(property);

    public float GetNumber(string property) => numbers.GetValueOrDefault(property);

    /// <summary>The colour of a property; white when it has none.</summary>
    public Color GetColor(string property) => colors.TryGetValue(property, out var color) ? color : Color.White;

    public Material SetNumber(string property, float value)
    {
        numbers[property] = value;
        Refresh();
        return this;
    }

    public Material SetColor(string property, Color value)
    {
        colors[property] = value;
        Refresh();
        return this;
    }

    internal Material CopyFor(Visual? owner)
    {
        var copy = new Material(Name) { Owner = owner };
        foreach ((string property, float value) in numbers)
        {
            copy.numbers[property] = value;
        }

        foreach ((string property, var value) in colors)
        {
            copy.colors[property] = value;
        }

        copy.Refresh();
        return copy;
    }

    private void Refresh()
    {
        Gray = GetNumber(GrayIntensity);
        Scale = numbers.TryGetValue(ScaleSpeed, out float growth) ? MathF.Sin(Math.Clamp(growth, 0, MathF.PI) / 2) : 1;
        Outline = (GetNumber(OutlineWidth), GetColor(OutlineColor));
        Shadow = (GetNumber(ShadowOffset), GetColor(ShadowColor));
        Shown = numbers.GetValueOrDefault(DissolvePower, 1) * numbers.GetValueOrDefault(DissolveIntensity, 1);
        var tint = Color.White;
        foreach (string property in TintNames)
        {
            tint *= GetColor(property);
        }

        Tint = tint;
        Look = HashCode.Combine(Shown, Gray, Scale, Tint, Outline, Shadow);
    }
}
