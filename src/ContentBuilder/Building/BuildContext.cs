namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Xml;
using System.Xml.Linq;

/// <summary>For one step: where the content lies, where the built files go, and who is told of mistakes.</summary>
internal sealed class BuildContext(string content, string output)
{
    private readonly List<(string Name, byte[] Data)> heldBack = [];

    public string Content { get; } = Path.GetFullPath(content);

    public string Output { get; } = Path.GetFullPath(output);

    /// <summary>The content is no whole game, so what only the game's code names may be missing.</summary>
    public bool IsExcerpt { get; init; }

    public Report Report { get; } = new();

    public Assets Assets => field ??= new Assets(this);

    /// <summary>The game's code, which several checks read.</summary>
    public IReadOnlyList<SourceFile> Code => field ??= SourceFile.All(this);

    /// <summary>Nothing is written before the step has ended without a mistake, so that the files always fit each other.</summary>
    public bool WritesAtTheEnd { get; init; }

    /// <summary>The files that the step has built, by their paths below the output folder.</summary>
    public List<string> Written { get; } = [];

    /// <summary>All files below a folder of the content, sorted; none when the folder doesn't exist.</summary>
    public IReadOnlyList<string> Files(string folder, string pattern = "*")
    {
        string path = Path.Combine(Content, folder);
        return Directory.Exists(path)
            ? [.. Directory.EnumerateFiles(path, pattern, SearchOption.AllDirectories).Order(StringComparer.Ordinal)]
            : [];
    }

    /// <summary>All elements of the XML files below a folder. A file that is no XML has none: the step that builds it tells why.</summary>
    public IEnumerable<(XElement Element, Place Place)> Elements(string folder) => Files(folder, "*.xml").SelectMany(file =>
    {
        try
        {
            return XDocument.Load(file, LoadOptions.SetLineInfo).Descendants()
                .Select(element => (element, new Place(file, ((IXmlLineInfo)element).LineNumber)));
        }
        catch (XmlException)
        {
            return [];
        }
    });

    /// <summary>Writes a built file, given by its path below the output folder. An equal file is left alone.</summary>
    public void Write(string name, ReadOnlySpan<byte> data)
    {
        if (WritesAtTheEnd)
        {
            heldBack.Add((name, data.ToArray()));
        }
        else
        {
            WriteAtOnce(name, data);
        }
    }

    public void WriteHeldBack() => heldBack.ForEach(file => WriteAtOnce(file.Name, file.Data));

    /// <summary>For what a later step reads, mistakes or not.</summary>
    public void WriteAtOnce(string name, ReadOnlySpan<byte> data)
    {
        Written.Add(name);
        string path = Path.Combine(Output, name);
        if (File.Exists(path) && data.SequenceEqual(File.ReadAllBytes(path)))
        {
            return;
        }

        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, data);
    }
}
