namespace Dusmere.Engine;

/// <summary>How a stretch of characters looks; what is none comes from the whole text.</summary>
internal readonly record struct TextStyle(FontFace Face, float Size, Color? Color, Material? Material);
