namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;

/// <summary>A file of the game's code, read for the names of content that stand in it.</summary>
internal sealed record SourceFile(string Path, string Text)
{
    /// <summary>The code that lies beside the content; none where there is only content.</summary>
    public static IReadOnlyList<SourceFile> All(BuildContext context)
    {
        var root = new DirectoryInfo(System.IO.Path.Combine(context.Content, "..", "src", "Game"));
        var folders = root.Exists ? root.EnumerateDirectories().Where(folder => folder.Name is not ("bin" or "obj")) : [];
        return [.. folders.SelectMany(folder => folder.EnumerateFiles("*.cs", SearchOption.AllDirectories)).AsParallel()
            .Select(file => new SourceFile(file.FullName, File.ReadAllText(file.FullName)))];
    }

    public Place PlaceOf(int index) => new(Path, Text.AsSpan(0, index).Count('\n') + 1);

    /// <summary>Whether a place lies in a line that is a comment.</summary>
    public bool IsComment(int index) => Text.AsSpan(Text.LastIndexOf('\n', index) + 1).TrimStart().StartsWith("//");

    /// <summary>The arguments of the call whose bracket opens before a place, as they are written.</summary>
    public List<string> ArgumentsAt(int start)
    {
        var arguments = new List<string>();
        bool isQuoted = false;
        for (int at = start, depth = 0; at < Text.Length && depth >= 0; at++)
        {
            char letter = Text[at];
            if (isQuoted || letter == '"')
            {
                at += letter == '\\' ? 1 : 0;
                isQuoted ^= letter == '"';
                continue;
            }

            depth += letter is '(' or '[' or '{' ? 1 : letter is ')' or ']' or '}' ? -1 : 0;
            if (depth < 0 || (depth == 0 && letter == ','))
            {
                arguments.Add(Text[start..at].Trim());
                start = at + 1;
            }
        }

        return arguments;
    }
}
