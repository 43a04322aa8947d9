namespace Dusmere.Engine;

/// <summary>The text of a template or scene and where it comes from.</summary>
public sealed record TemplateFile(string Path, string Text)
{
    /// <summary>The file's name without extension: the name of the first object, when it has none of its own.</summary>
    public string Name => System.IO.Path.GetFileNameWithoutExtension(Path);
}
