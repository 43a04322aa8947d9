namespace Dusmere.ContentBuilder;

using System.IO;

/// <summary>A line of an authored file, written so that an editor can jump to it.</summary>
internal readonly record struct Place(string File, int Line)
{
    public override string ToString() => $"{Path.GetRelativePath(Directory.GetCurrentDirectory(), File).Replace('\\', '/')}:{Line}";
}
