/*
 * Reads Walls.txt and answers two questions for WallAnalyzer: Holds, whether a file lies behind a
 * wall, and Bans, whether a symbol is forbidden there. Folders are matched by file path under the
 * root, types by their full name. A wall doesn't change once made, so threads can share it.
 */
namespace Dusmere.Generator;

using System;
using System.Collections.Generic;
using System.Linq;
using Microsoft.CodeAnalysis;

/// <summary>One line of Walls.txt: the folders behind the wall, and the folders and types that they may not use.</summary>
internal sealed class Wall(string name, string root, string[] behind, string[] banned)
{
    /// <summary>
    /// A word with a dot names a type, one without names a folder.
    /// </summary>
    private readonly string[] bannedFolders = banned.Where(word => !word.Contains('.')).ToArray();
    private readonly ILookup<string, string> bannedTypes = banned
        .Where(word => word.Contains('.'))
        .ToLookup(word => word.Split('.').Last());

    public string Name => name;

    /// <param name="root">The folder of the file, from which the folders in it are counted.</param>
    public static IEnumerable<Wall> Read(string text, string root)
    {
        // Lines are taken in order, so a group must stand above its use. After "UI = Menu Map",
        // the line "UI ! Game" makes a wall named UI, with Menu and Map behind it and Game banned.
        var groups = new Dictionary<string, string[]>();
        foreach (string line in text.Split('\n').Where(line => !line.StartsWith("#")))
        {
            string[] words = line.Split([' ', '\r'], StringSplitOptions.RemoveEmptyEntries);
            if (words.Length < 3)
            {
                continue;
            }

            string[] right = words.Skip(2).SelectMany(Expand).ToArray();
            if (words[1] == "=")
            {
                groups[words[0]] = right;
            }
            else
            {
                yield return new Wall(words[0], root, Expand(words[0]), right);
            }
        }

        string[] Expand(string word) => groups.TryGetValue(word, out string[]? group) ? group : [word];
    }

    /// <summary>
    /// A banned folder inside a walled one isn't held, so its files may use each other.
    /// </summary>
    public bool Holds(SyntaxTree file) => LiesIn(file, behind) && !LiesIn(file, bannedFolders);

    /// <summary>A type that is split over several folders is banned only by its members there.</summary>
    public bool Bans(ISymbol symbol)
    {
        if (symbol is INamespaceSymbol)
        {
            return false;
        }

        // A symbol from a library has no source tree, so folders can't ban it. Emptiness is tested
        // first because All is true of an empty list.
        if (!symbol.Locations.IsEmpty && symbol.Locations.All(part => part.SourceTree is { } file && LiesIn(file, bannedFolders)))
        {
            return true;
        }

        // Base types count too: a class derived from a banned type is banned with its members.
        for (var type = symbol as INamedTypeSymbol ?? symbol.ContainingType; type is not null; type = type.BaseType)
        {
            if (bannedTypes.Contains(type.Name) && bannedTypes[type.Name].Contains(type.ToDisplayString()))
            {
                return true;
            }
        }

        return false;
    }

    private bool LiesIn(SyntaxTree file, string[] folders)
    {
        if (!file.FilePath.StartsWith(root, StringComparison.Ordinal))
        {
            return false;
        }

        string path = file.FilePath.Substring(root.Length).Replace('\\', '/');
        // The slashes keep "Game" from matching "/GameOld/A.cs". A star lets the rest end a
        // folder's name at any depth: "*UI" fits "/Game/BattleUI/A.cs".
        return folders.Any(folder => folder[0] == '*'
            ? path.Contains(folder.Substring(1) + "/")
            : path.StartsWith($"/{folder}/", StringComparison.Ordinal));
    }
}
