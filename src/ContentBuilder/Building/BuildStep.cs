namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;

/// <summary>
/// One part of the content, such as the tables or the pictures. A new part is a new class: it is found by itself.
/// It runs only when one of its input files, or the code behind it, has changed since its last clean run.
/// </summary>
internal abstract class BuildStep
{
    public string Name => GetType().Name;

    /// <summary>The steps whose files this one reads. All others run beside it.</summary>
    public virtual IEnumerable<Type> After => [];

    /// <summary>The files of the step belong together: after a mistake the last good ones stay, all of them.</summary>
    public virtual bool WritesAtTheEnd => false;

    /// <summary>Changes with the code behind the step. Most steps use the classes of the game, so any change counts.</summary>
    protected virtual string Code => string.Concat(
        typeof(BuildStep).Module.ModuleVersionId,
        typeof(Game.Wire).Module.ModuleVersionId,
        typeof(Engine.Component).Module.ModuleVersionId);

    /// <summary>The files that decide what the step makes.</summary>
    public abstract IEnumerable<string> Inputs(BuildContext context);

    public abstract void Run(BuildContext context);

    /// <summary>Whether the step had something to do.</summary>
    public bool RunIfChanged(BuildContext context)
    {
        // A stamp holds what the files were made from, then their paths.
        string stampFile = Path.Combine(context.Output, ".stamps", Name);
        string[] stamp = File.Exists(stampFile) ? File.ReadAllLines(stampFile) : [];
        string[] oldFiles = [.. stamp.Skip(1).Select(name => Path.Combine(context.Output, name))];
        string mark = Fingerprint.OfFiles(Code, Inputs(context));
        if (stamp.FirstOrDefault() == mark && oldFiles.All(File.Exists))
        {
            return false;
        }

        Run(context);
        Directory.CreateDirectory(Path.GetDirectoryName(stampFile)!);
        if (context.Report.HasErrors)
        {
            File.WriteAllLines(stampFile, ["failed", .. stamp.Skip(1).Union(context.Written)]);
            return true;
        }

        context.WriteHeldBack();
        foreach (string gone in oldFiles.Except(context.Written.Select(name => Path.Combine(context.Output, name))).Where(File.Exists))
        {
            File.Delete(gone);
        }

        File.WriteAllLines(stampFile, context.Written.Distinct().Prepend(mark));
        return true;
    }
}
