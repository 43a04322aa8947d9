/*
 * Turns a word of the form language into a test that gives null for a good cell and a message for
 * a bad one. Tests of numbers, texts, rows, commands and enumerations judge the cell and leave the
 * reporting to their caller. Tests of pictures, sounds and templates go through Expect instead,
 * which puts a warning in the report itself and gives null. Names of files are listed once per
 * folder and kept as long as the instance lives, so files added later are not seen.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Knows everything that a cell can name: rows, texts, pictures, sounds, templates and enumerations.</summary>
internal sealed class Names(ContentTables tables, BuildContext context)
{
    private readonly Dictionary<string, TextEntry> texts = TextsStep.Read(context, "zh-CN");

    /// <summary>A chapter or difficulty lists its floors by their scenes.</summary>
    public int FloorsOf(TableRow row) => (row.Row switch
    {
        ChapterConfig chapter => chapter.sceneLevel,
        GameDifficulty difficulty => difficulty.sceneLevel,
        _ => "",
    }).Split(';').Length;

    /// <summary>The test for one word of the form language. It gives what is wrong, or none.</summary>
    public Func<string, Place, string?> TestOf(string word)
    {
        // The part in brackets is a parameter: "picture(CardPicture)" gives the folder
        // "CardPicture". The bracket must close the word, because the last character is cut off
        // unseen. For a template, folder and text are joined without a slash, so the parameter has
        // to bring its own.
        string folder = word.Contains('(') ? word[(word.IndexOf('(') + 1)..^1] : "";
        return word.Split('(')[0] switch
        {
            "int" => (text, _) => int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int _) ? null : $"\"{text}\" is no whole number",
            "number" => (text, _) => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float _) ? null : $"\"{text}\" is no number",
            "word" => (text, _) => text.Length > 0 ? null : "a part is empty",
            "text" => (text, _) => texts.ContainsKey(text) ? null : $"there is no text \"{text}\"" + Spelling.Hint(text, texts.Keys),
            "picture" => (text, place) => ExpectPicture(place, folder, text),
            "icon" => (text, place) => text.Split(';') is [var set, var name] ? ExpectPicture(place, set, name) : $"\"{text}\" is no set;picture",
            "sound" => (text, place) => Expect(place, "Sounds", text, "sound"),
            "music" => (text, place) => Expect(place, "Music", text, "music"),
            "template" => (text, place) => Expect(place, "Templates", folder + text, "template"),
            "command" => CommandTest(folder),
            _ when RowType.All.ContainsKey(word) => (text, _) => tables.Keys(word).Contains(text) ? null : $"there is no {word} {text}" + Spelling.Hint(text, tables.Keys(word)),
            _ => EnumerationTest(word),
        };
    }

    /// <summary>
    /// The result is null even when the picture is missing, so a caller that only wants the warning
    /// can ignore it.
    /// </summary>
    public string? ExpectPicture(Place place, string set, string name) => Expect(place, "Sprites/" + set, name, "picture");

    /// <summary>The first part of a command is the key of a rule class; the rest are its parameters.</summary>
    private static Func<string, Place, string?> CommandTest(string attribute)
    {
        // The keys are gathered when the test is made, not for each cell. They are read from the
        // attribute data, so no attribute is created, and the first constructor argument must be
        // the key as a string.
        var keys = typeof(RuleAttribute<>).Assembly.GetTypes()
            .SelectMany(type => type.GetCustomAttributesData())
            .Where(data => data.AttributeType.Name == attribute)
            .Select(data => (string)data.ConstructorArguments[0].Value!)
            .ToHashSet();
        return (text, _) => text.Split(';')[0] is var key && keys.Contains(key) ? null : $"there is no command \"{key}\"" + Spelling.Hint(key, keys);
    }

    private static Func<string, Place, string?> EnumerationTest(string name)
    {
        // An unknown word of a form fails here, while the test is made and before any cell is
        // read.
        var type = typeof(Job_Type).Assembly.GetType("Dusmere.ProtoConfig." + name) ?? throw new InvalidDataException($"Forms.txt: nothing is called {name}");
        // Cells hold the number of a member; its name is refused. IsDefined wants the underlying
        // type of the enumeration, so this suits those based on int.
        return (text, _) => int.TryParse(text, out int number) && Enum.IsDefined(type, number) ? null : $"{name} has no number {text}";
    }

    /// <summary>Art and sounds are still being made: a missing one is only a warning unless the build is strict.</summary>
    private string? Expect(Place place, string folder, string name, string kind)
    {
        if (!FilesIn(folder).Contains(name))
        {
            context.Report.Warning(place, $"there is no {kind} \"{name}\" in {folder}" + Spelling.Hint(name, FilesIn(folder)));
        }

        // Null means that the cell itself is in order, so a missing file does not become an error
        // of the form as well.
        return null;
    }

    private readonly Dictionary<string, HashSet<string>> folders = [];

    /// <summary>One file describes many sounds.</summary>
    private HashSet<string> SoundNames(string group) =>
        [.. SoundsStep.NamesIn(context).Where(name => name.StartsWith(group, StringComparison.Ordinal)).Select(name => name[group.Length..])];

    private HashSet<string> FilesIn(string folder)
    {
        // The key is the whole folder, such as "Sprites/CardPicture", so each set of pictures has
        // its own entry.
        if (!folders.TryGetValue(folder, out var files))
        {
            string root = Path.Combine(context.Content, folder);
            // Names are relative to the folder, without extension and with forward slashes on
            // every system: b.png in the subfolder a becomes "a/b". Sounds and music come from the
            // sound descriptions instead, cut after their group: "FX/click" becomes "click".
            folders[folder] = files = folder is "Sounds" or "Music" ? SoundNames(folder == "Music" ? "BGM/" : "FX/") : [.. context.Files(folder).Select(file => Path.ChangeExtension(Path.GetRelativePath(root, file), null).Replace('\\', '/'))];
        }

        return files;
    }
}
