namespace Dusmere.ContentBuilder.Art;

using System;
using System.IO;
using System.Linq;

/// <summary>
/// Finished sets in the system's folder for temporary files, by what they were drawn from: a second working copy, or a return to
/// an older branch, needs no drawing.
/// </summary>
internal static class DrawnSets
{
    private static readonly string Folder = Path.Combine(Path.GetTempPath(), "dusmere-sprites-" + Environment.UserName);

    public static bool TryTake(string hash, string set, string target)
    {
        if (!File.Exists(Path.Combine(Folder, hash + ".txt"))) return false;
        foreach (var kind in Atlas.Kinds.Where(kind => File.Exists(Path.Combine(Folder, hash + kind))))
        {
            File.Copy(Path.Combine(Folder, hash + kind), Path.Combine(target, set + kind), overwrite: true);
        }

        return true;
    }

    public static void Keep(string hash, string set, string target)
    {
        Directory.CreateDirectory(Folder);

        // The index comes last and in one step: where it is, the picture is whole.
        foreach (var kind in Atlas.Kinds.Where(kind => File.Exists(Path.Combine(target, set + kind))))
        {
            var part = Path.Combine(Folder, Path.GetRandomFileName());
            File.Copy(Path.Combine(target, set + kind), part);
            File.Move(part, Path.Combine(Folder, hash + kind), overwrite: true);
        }
    }
}
