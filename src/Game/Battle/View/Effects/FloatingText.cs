namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>One line with an inked edge, which can be read before any backdrop.</summary>
public sealed class FloatingText : SceneText
{
    public float FontSize { get => Layout.FontSize; set => Layout.FontSize = value; }

    protected override void OnCreated() => Layout.Wraps = false;
}
