/*
 * Checks the figures by reading them, reports what can't be read, and copies each file byte for
 * byte even then. Run tells files of clips from figures by their clips tag. Both kinds get clips
 * through FindClips, whose cache lasts for one run, so a file of clips is read once however many
 * figures name it.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using Dusmere.Engine;

/// <summary>Reads every figure as the game will, and hands the files on as they are.</summary>
internal sealed class FiguresStep : BuildStep
{
    public override IEnumerable<string> Inputs(BuildContext context) => context.Files("Figures", "*.xml");

    public override void Run(BuildContext context)
    {
        var clips = new Dictionary<string, IReadOnlyList<FigureClip>?>();
        foreach (string file in Inputs(context))
        {
            string text = File.ReadAllText(file);
            try
            {
                if (text.Contains("<clips>", StringComparison.Ordinal))
                {
                    FindClips(Path.GetFileNameWithoutExtension(file));
                }
                else
                {
                    Figures.Read(Path.GetFileNameWithoutExtension(file), Place.NameOf(file), text, FindClips);
                }
            }
            catch (FormatException problem)
            {
                context.Report.Error(problem.Message);
            }

            context.Write(Path.GetRelativePath(context.Content, file), File.ReadAllBytes(file));
        }

        IReadOnlyList<FigureClip>? FindClips(string name)
        {
            if (!clips.TryGetValue(name, out var found))
            {
                string file = Path.Combine(context.Content, "Figures", name + ".xml");
                // The entry is there before the reading starts, so files that name each other in a
                // circle get null instead of endless recursion. It stays null if the reading
                // fails, which keeps the same mistake from being told again.
                clips[name] = null;
                clips[name] = found = File.Exists(file) ? Figures.ReadClips(Place.NameOf(file), File.ReadAllText(file), FindClips) : null;
            }

            return found;
        }
    }
}
