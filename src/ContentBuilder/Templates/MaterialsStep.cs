namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using Dusmere.Engine;

/// <summary>Reads the materials as the game will, and hands their file on as it is.</summary>
internal sealed class MaterialsStep : BuildStep
{
    private const string FileName = "Materials.txt";

    public override IEnumerable<string> Inputs(BuildContext context)
    {
        string file = Path.Combine(context.Content, FileName);
        return File.Exists(file) ? [file] : [];
    }

    public override void Run(BuildContext context)
    {
        foreach (string file in Inputs(context))
        {
            using var game = new GameContext();
            using var scope = game.Enter();
            try
            {
                Materials.Current.Read(File.ReadAllText(file));
            }
            catch (FormatException problem)
            {
                // It begins with the number of the line.
                context.Report.Error(
                    $"{new Place(file, 0).ToString()[..^2]}:{problem.Message.Replace(": ", ": error: ", StringComparison.Ordinal)}");
            }

            context.Write(FileName, File.ReadAllBytes(file));
        }
    }
}
