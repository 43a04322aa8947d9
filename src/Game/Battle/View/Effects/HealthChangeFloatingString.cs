namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A number that flies off a figure.</summary>
public sealed class HealthChangeFloatingString
{
    /// <summary>The change; the greater it is, the larger the number is drawn.</summary>
    public float number { get; set; }

    public string content { get; set; } = "";

    public Color displayColor { get; set; } = Color.White;
}
