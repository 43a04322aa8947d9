namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Security.Cryptography;
using System.Text;

/// <summary>
/// One part of the content, such as the tables or the pictures. A new part is a new class: it is found by itself.
/// It runs only when one of its input files, or the code behind it, has changed since its last clean run.
/// </summary>
internal abstract class BuildStep
{
    public virtual string Name => GetType().Name;

    /// <summary>The files that decide what the step makes.</summary>
    public abstract IEnumerable<string> Inputs(BuildContext context);

    public abstract void Run(BuildContext context);

    public static IReadOnlyList<BuildStep> FindAll() =>
    [
        .. typeof(BuildStep).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(BuildStep)) && !type.IsAbstract)
            .OrderBy(type => type.Name, StringComparer.Ordinal)
            .Select(type => (BuildStep)Activator.CreateInstance(type)!),
    ];

    /// <summary>Whether the step had something to do.</summary>
    public bool RunIfChanged(BuildContext context)
    {
        string stampFile = Path.Combine(context.Output, ".stamps", Name);
        string mark = Fingerprint(context);
        if (File.Exists(stampFile) && File.ReadAllText(stampFile) == mark)
        {
            return false;
        }

        int errors = context.Report.Errors.Count;
        Run(context);
        Directory.CreateDirectory(Path.GetDirectoryName(stampFile)!);
        File.WriteAllText(stampFile, context.Report.Errors.Count == errors ? mark : "");
        return true;
    }

    private string Fingerprint(BuildContext context)
    {
        var text = new StringBuilder();
        text.Append(typeof(BuildStep).Module.ModuleVersionId).Append(typeof(Game.Wire).Module.ModuleVersionId);
        foreach (string path in Inputs(context))
        {
            var file = new FileInfo(path);
            text.Append(path).Append('|').Append(file.Length).Append('|').Append(file.LastWriteTimeUtc.Ticks).Append('\n');
        }

        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text.ToString())));
    }
}
