namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;

/// <summary>Where the content lies, where the built files go, and who is told of mistakes.</summary>
internal sealed class BuildContext(string content, string output, Report report)
{
    public string Content { get; } = Path.GetFullPath(content);

    public string Output { get; } = Path.GetFullPath(output);

    public Report Report { get; } = report;

    /// <summary>All files below a folder of the content, sorted; none when the folder doesn't exist.</summary>
    public IReadOnlyList<string> Files(string folder, string pattern = "*")
    {
        string path = Path.Combine(Content, folder);
        return Directory.Exists(path)
            ? [.. Directory.EnumerateFiles(path, pattern, SearchOption.AllDirectories).Order(StringComparer.Ordinal)]
            : [];
    }

    /// <summary>Writes a built file, given by its path below the output folder. An equal file is left alone.</summary>
    public void Write(string name, ReadOnlySpan<byte> data)
    {
        string path = Path.Combine(Output, name);
        if (File.Exists(path) && data.SequenceEqual(File.ReadAllBytes(path)))
        {
            return;
        }

        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, data);
    }
}
