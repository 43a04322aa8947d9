namespace Dusmere.Engine;

/// <summary>One character or inline picture of a text, with its place once it is laid out.</summary>
internal struct TextItem
{
    public int Character;
    public int Style;
    public ushort Glyph;
    public float Advance;
    public FontFace? Substitute;
    public Sprite? Sprite;
    public bool IsOverlay;

    /// <summary>The line isn't broken between this one and the one before.</summary>
    public bool IsJoined;
    public float X;
    public float Y;

    public readonly bool IsSpace => Character is ' ' or '\t' or '\u3000';
}
