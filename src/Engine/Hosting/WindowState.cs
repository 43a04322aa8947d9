namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using SkiaSharp;

/// <summary>
/// How the player has left the window. It belongs to the computer's screens, so it has a file of its own beside what the game stores.
/// </summary>
/// <param name="Place">Where the window stands when it doesn't fill the screen.</param>
/// <param name="IsMaximized">Fills what the system's bars leave free.</param>
/// <param name="IsFullScreen">Covers the whole screen.</param>
public readonly record struct WindowState(SKRectI Place, bool IsMaximized, bool IsFullScreen)
{
    private const int LongestText = 64;

    /// <summary>Gives none for a file that is missing or holds something else: the window then opens as it did the first time.</summary>
    public static WindowState? Read(string file)
    {
        try
        {
            using var reader = new StreamReader(file);
            char[] text = new char[LongestText];
            return Parse(text.AsSpan(0, reader.ReadBlock(text)).ToString());
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>What can't be written is forgotten: the player has lost nothing that he would miss.</summary>
    public void Write(string file)
    {
        try
        {
            int[] numbers = [Place.Left, Place.Top, Place.Width, Place.Height, IsMaximized ? 1 : 0, IsFullScreen ? 1 : 0];
            File.WriteAllText(file, string.Join(' ', numbers.Select(static number => number.ToString(CultureInfo.InvariantCulture))));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            EngineLog.Warning($"The window's place could not be kept: {error.Message}");
        }
    }

    /// <summary>The place, moved so far that the whole window lies on a screen. None when it lies beside the screen or is larger.</summary>
    public static SKRectI? Fit(SKRectI place, SKRectI screen)
    {
        if (!place.IntersectsWith(screen) || place.Width > screen.Width || place.Height > screen.Height)
        {
            return null;
        }

        return SKRectI.Create(
            Math.Clamp(place.Left, screen.Left, screen.Right - place.Width),
            Math.Clamp(place.Top, screen.Top, screen.Bottom - place.Height),
            place.Width,
            place.Height);
    }

    // No screen is as large as a short number, and sums of them can't overflow.
    private static WindowState? Parse(string text)
    {
        var numbers = new List<short>();
        foreach (string part in text.Split(' '))
        {
            if (short.TryParse(part, CultureInfo.InvariantCulture, out short number))
            {
                numbers.Add(number);
            }
        }

        return numbers is [var left, var top, > 0 and var width, > 0 and var height, 0 or 1, 0 or 1]
            ? new WindowState(SKRectI.Create(left, top, width, height), numbers[4] == 1, numbers[5] == 1)
            : null;
    }
}
