namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;

/// <summary>
/// What the program was started with: "--name value" or "--name" alone. The ones below serve every game; a game asks for its
/// own with <see cref="this"/>.
/// </summary>
public sealed class StartOptions
{
    private const int LongestWait = 3600;
    private const int LongestSide = 8192;

    private static readonly StartOption[] Own =
    [
        new("fullscreen", "", "fill the screen"),
        new("size", "WIDTHxHEIGHT", "size of the window or picture (1136x640)"),
        new("data", "FOLDER", "keep all stored data there"),
        new("log", "", "write a log"),
        new("shot", "FILE.png", "save a picture of the screen and end; needs no display"),
        new("after", "SECONDS", "game time before that picture (1, or what the scene needs)"),
        new("script", "FILE", "play taps, keys and waits, and end"),
        new("record", "FILE.wav", "write what would be heard, and beside it a list of the sounds"),
        new("headless", "", "without a window, even where there is a display"),
        new("windowed", "", "in a window or not at all, also for a shot or script"),
        new("realtime", "", "play a shot or script at a player's speed"),
        new("fast", "", "run as fast as it can: a window shows two pictures a second of game time"),
        new("help", "", "tell the options"),
    ];

    private readonly Dictionary<string, string> values = new(StringComparer.Ordinal);

    public static StartOptions Current => GameContext.Current.Get<StartOptions>();

    /// <summary>The value of an option; empty when it was given without one, none when it was not given.</summary>
    public string? this[string name] => values.GetValueOrDefault(name);

    /// <summary>Folder for all stored data.</summary>
    public string? Data => this["data"];

    /// <summary>File for a picture of the screen, taken after <see cref="After"/> seconds of game time; the program then ends.</summary>
    public string? Shot => this["shot"];

    /// <summary>A game whose scene takes longer to come in may ask for more.</summary>
    public float After { get; set; } = 1;

    /// <summary>File with taps, keys and waits to play.</summary>
    public string? Script => this["script"];

    public bool KeepsLog => this["log"] is not null;

    /// <summary>Without a window, even where there is a display.</summary>
    public bool IsHeadless => this["headless"] is not null;

    /// <summary>Plays shots and scripts at the speed of a player instead of as fast as it can.</summary>
    public bool IsRealTime => this["realtime"] is not null;

    public bool IsFullScreen => this["fullscreen"] is not null;

    public (int Width, int Height) Size { get; private set; } = ((int)Screen.ReferenceWidth, (int)Screen.ReferenceHeight);

    /// <summary>Whether nobody sits before the screen.</summary>
    public bool IsAutomatic => Shot is not null || Script is not null || this["fast"] is not null;

    public bool AsksForHelp => this["help"] is not null;

    /// <summary>The options of the game and of the engine, one a line.</summary>
    public static string Help(IEnumerable<StartOption> ofGame) =>
        string.Join('\n', ofGame.Concat(Own).Select(static option => $"  {$"--{option.Name} {option.Value}",-22} {option.Effect}"));

    /// <summary>Reads the program's arguments; an unknown or wrong one ends in a <see cref="FormatException"/> that names it.</summary>
    public static StartOptions Parse(ReadOnlySpan<string> arguments, params ReadOnlySpan<string> gameNames)
    {
        var options = new StartOptions();
        for (int i = 0; i < arguments.Length; i++)
        {
            string name = arguments[i].TrimStart('-');
            var own = Array.Find(Own, option => option.Name == name);
            if (!arguments[i].StartsWith("--", StringComparison.Ordinal) || (own is null && !gameNames.Contains(name)))
            {
                throw new FormatException($"There is no option \"{arguments[i]}\"; --help tells them.");
            }

            bool hasValue = own is not { Value: "" }
                && i + 1 < arguments.Length
                && !arguments[i + 1].StartsWith("--", StringComparison.Ordinal);
            options.values[name] = hasValue ? arguments[++i] : "";
            if (own is { Value.Length: > 0 } && options[name] is "")
            {
                throw new FormatException($"--{name} needs {own.Value}.");
            }
        }

        options.CheckPaths();
        options.ReadNumbers();
        return options;
    }

    private void CheckPaths()
    {
        if (Shot is { } shot && (Directory.Exists(shot) || Path.EndsInDirectorySeparator(shot)))
        {
            throw new FormatException($"--shot needs a file, and \"{shot}\" is a folder.");
        }

        if (File.Exists(Data))
        {
            throw new FormatException($"--data needs a folder, and \"{Data}\" is a file.");
        }

        if (Script is { } script && !File.Exists(script))
        {
            throw new FormatException($"--script needs a file, and there is none at \"{script}\".");
        }
    }

    private void ReadNumbers()
    {
        if (this["after"] is { } after)
        {
            After = float.TryParse(after, NumberStyles.Float, CultureInfo.InvariantCulture, out float seconds)
                && seconds is >= 0 and <= LongestWait
                ? seconds
                : throw new FormatException($"--after needs a number of seconds from 0 to {LongestWait}, not \"{after}\".");
        }

        if (this["size"] is { } size)
        {
            Size = size.Split('x') is [var across, var up] && Side(across) is { } width && Side(up) is { } height
                ? (width, height)
                : throw new FormatException($"--size needs a size like 1136x640, at most {LongestSide} a side, not \"{size}\".");
        }

        static int? Side(string text) => int.TryParse(text, out int side) && side is > 0 and <= LongestSide ? side : null;
    }
}
