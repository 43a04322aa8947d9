namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using Dusmere.Engine;

/// <summary>Reads every film as the game will, and puts it where the game looks for it.</summary>
internal sealed class FilmsStep : BuildStep
{
    public override IEnumerable<string> Inputs(BuildContext context) => context.Files("Films", "*.xml");

    public override void Run(BuildContext context)
    {
        foreach (string file in Inputs(context))
        {
            try
            {
                Film.Read(Place.NameOf(file), File.ReadAllText(file));
                context.Write(Path.GetFileNameWithoutExtension(file) + ".avi.bytes", File.ReadAllBytes(file));
            }
            catch (FormatException problem)
            {
                context.Report.Error(problem.Message);
            }
        }
    }
}
