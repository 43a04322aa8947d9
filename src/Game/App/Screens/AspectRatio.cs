namespace Dusmere.Game;

/// <summary>The shape of a screen.</summary>
public readonly record struct AspectRatio(float Width, float Height)
{
    public float Ratio => Width / Height;
}
