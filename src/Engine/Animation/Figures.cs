namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.IO;

/// <summary>
/// The figures of a game by name: files in the folder "Figures". A name "SET/SPRITE" without a file makes a figure of that one
/// picture with the common movements.
/// </summary>
public sealed class Figures
{
    /// <summary>The movements that every figure has unless its own file says otherwise.</summary>
    public const string CommonFile = "Common";

    private readonly Dictionary<string, FigurePlan?> known = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, IReadOnlyList<FigureClip>?> clips = new(StringComparer.OrdinalIgnoreCase);

    public static Figures Current => GameContext.Current.Get<Figures>();

    /// <summary>A figure, or none (with a line in the log) when there is neither file nor picture, or the file is wrong.</summary>
    /// <param name="look">Of each part, the picture whose name begins with this is shown where there is one:
    /// the same figure in another dress.</param>
    public FigurePlan? Find(string name, string look = "")
    {
        if (known.TryGetValue(look + name, out var plan))
        {
            return plan;
        }

        int slash = name.LastIndexOf('/');
        try
        {
            if (Resources.Current.FindFile("Figures/" + name) is { } file)
            {
                plan = Read(name, file, File.ReadAllText(file), FindClips, look);
            }
            else if (slash > 0 && SpriteSets.Current.Find(name[..slash], name[(slash + 1)..]) is not null)
            {
                plan = Read(name, name, $"<figure sprite=\"{name}\" />", FindClips, look);
            }
            else
            {
                EngineLog.Error($"There is no figure \"{name}\".");
            }
        }
        catch (FormatException problem)
        {
            EngineLog.Error(problem.Message);
        }

        return known[look + name] = plan;
    }

    /// <summary>Reads a figure's text; a mistake is a <see cref="FormatException"/> that begins with file and line.</summary>
    /// <param name="clipFiles">Gives the movements of a file by its name.</param>
    public static FigurePlan Read(
        string name, string file, string text, Func<string, IReadOnlyList<FigureClip>?> clipFiles, string look = "") =>
        new FigureReader(name, file, clipFiles, look).ReadFigure(text);

    /// <summary>Reads a file of movements alone; it may build on the common ones.</summary>
    public static IReadOnlyList<FigureClip> ReadClips(string file, string text, Func<string, IReadOnlyList<FigureClip>?> clipFiles) =>
        new FigureReader("", file, clipFiles).ReadClips(text);

    private IReadOnlyList<FigureClip>? FindClips(string name)
    {
        if (!clips.TryGetValue(name, out var found))
        {
            clips[name] = null;
            found = Resources.Current.FindFile("Figures/" + name) is { } file ? ReadClips(file, File.ReadAllText(file), FindClips) : null;
            clips[name] = found;
        }

        return found;
    }
}
