namespace Dusmere.ContentBuilder.Art;

using System.IO;

/// <summary>An authored picture, or its darker twin.</summary>
/// <param name="TwinRoom">For a twin: units of more room on the left, on the right and above.</param>
internal sealed record PictureSource(string File, float? TwinRoom = null)
{
    public bool IsTwin => TwinRoom != null;

    public string Name => IsTwin ? Twins.NameOf(File) : Path.GetFileNameWithoutExtension(File);
}
