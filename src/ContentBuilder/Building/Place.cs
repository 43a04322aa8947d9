namespace Dusmere.ContentBuilder;

using System.IO;

/// <summary>A line of an authored file, written so that an editor can jump to it.</summary>
internal readonly record struct Place(string File, int Line)
{
    /// <summary>A file as messages name it.</summary>
    public static string NameOf(string file) => Path.GetRelativePath(Directory.GetCurrentDirectory(), file).Replace('\\', '/');

    public override string ToString() => $"{NameOf(File)}:{Line}";
}
