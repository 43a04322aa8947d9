namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using Dusmere.Engine;

/// <summary>Reads every figure as the game will, and hands the files on as they are.</summary>
internal sealed class FiguresStep : BuildStep
{
    private const string CommonFile = "Common.xml";

    public override IEnumerable<string> Inputs(BuildContext context) => context.Files("Figures", "*.xml");

    public override void Run(BuildContext context)
    {
        IReadOnlyList<FigureClip> common = [];
        string commonFile = Path.Combine(context.Content, "Figures", CommonFile);
        if (File.Exists(commonFile))
        {
            Check(context, () => common = Figures.ReadClips(new Place(commonFile, 0).ToString()[..^2], File.ReadAllText(commonFile)));
        }

        foreach (string file in Inputs(context))
        {
            string text = File.ReadAllText(file);
            if (file != commonFile)
            {
                Check(context, () => Figures.Read(Path.GetFileNameWithoutExtension(file), new Place(file, 0).ToString()[..^2], text, common));
            }

            context.Write(Path.GetRelativePath(context.Content, file), File.ReadAllBytes(file));
        }
    }

    private static void Check(BuildContext context, Action read)
    {
        try
        {
            read();
        }
        catch (FormatException problem)
        {
            context.Report.Error(problem.Message);
        }
    }
}
