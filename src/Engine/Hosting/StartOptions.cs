namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Globalization;

/// <summary>
/// What the program was started with: "--name value" or "--name" alone. The ones below serve every game; a game asks for its
/// own with <see cref="this"/>.
/// </summary>
public sealed class StartOptions
{
    private static readonly string[] OwnNames = ["data", "shot", "after", "script", "log", "size", "headless", "realtime", "fast", "fullscreen"];

    private readonly Dictionary<string, string> values = new(StringComparer.Ordinal);

    public static StartOptions Current => GameContext.Current.Get<StartOptions>();

    /// <summary>The value of an option; empty when it was given without one, none when it was not given.</summary>
    public string? this[string name] => values.GetValueOrDefault(name);

    /// <summary>Folder for all stored data.</summary>
    public string? Data => this["data"];

    /// <summary>File for a picture of the screen, taken after <see cref="After"/> seconds of game time; the program then ends.</summary>
    public string? Shot => this["shot"];

    public float After { get; private set; } = 1;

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

    /// <summary>Reads the program's arguments; an unknown or wrong one ends in a <see cref="FormatException"/> that names it.</summary>
    public static StartOptions Parse(ReadOnlySpan<string> arguments, params ReadOnlySpan<string> gameNames)
    {
        var options = new StartOptions();
        for (int i = 0; i < arguments.Length; i++)
        {
            string name = arguments[i].TrimStart('-');
            if (!arguments[i].StartsWith("--", StringComparison.Ordinal) || !(OwnNames.AsSpan().Contains(name) || gameNames.Contains(name)))
            {
                throw new FormatException($"There is no option \"{arguments[i]}\".");
            }

            bool hasValue = i + 1 < arguments.Length && !arguments[i + 1].StartsWith("--", StringComparison.Ordinal);
            options.values[name] = hasValue ? arguments[++i] : "";
        }

        foreach (string name in (ReadOnlySpan<string>)["data", "shot", "script"])
        {
            if (options[name] is "")
            {
                throw new FormatException($"--{name} needs a path.");
            }
        }

        if (options["after"] is { } after)
        {
            options.After = float.TryParse(after, CultureInfo.InvariantCulture, out float seconds)
                ? seconds
                : throw new FormatException($"--after needs a number of seconds, not \"{after}\".");
        }

        if (options["size"] is { } size)
        {
            string[] sides = size.Split('x');
            options.Size = sides.Length == 2 && int.TryParse(sides[0], out int width) && int.TryParse(sides[1], out int height) && width > 0 && height > 0
                ? (width, height)
                : throw new FormatException($"--size needs a size like 1136x640, not \"{size}\".");
        }

        return options;
    }
}
