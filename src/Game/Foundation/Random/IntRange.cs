namespace Dusmere.Game;

/// <summary>A range of whole numbers, both ends included; tables write it a;b.</summary>
public readonly record struct IntRange(int start, int length)
{
    public int end => start + length;
}
