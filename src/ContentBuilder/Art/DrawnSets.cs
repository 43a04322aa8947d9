namespace Dusmere.ContentBuilder.Art;

using System.IO;

/// <summary>
/// Finished sets in the system's folder for temporary files, by what they were drawn from: a second working copy, or a return to
/// an older branch, needs no drawing.
/// </summary>
internal static class DrawnSets
{
    private static readonly string Folder = Path.Combine(Path.GetTempPath(), "dusmere-sprites");

    public static bool TryTake(string hash, string set, string target)
    {
        var index = Path.Combine(Folder, hash + ".txt");
        if (!File.Exists(index)) return false;
        File.Copy(Path.ChangeExtension(index, ".webp"), Path.Combine(target, set + ".webp"), overwrite: true);
        File.Copy(index, Path.Combine(target, set + ".txt"), overwrite: true);
        return true;
    }

    public static void Keep(string hash, string set, string target)
    {
        Directory.CreateDirectory(Folder);

        // The index comes last and in one step: where it is, the picture is whole.
        foreach (var kind in (string[])[".webp", ".txt"])
        {
            var part = Path.Combine(Folder, Path.GetRandomFileName());
            File.Copy(Path.Combine(target, set + kind), part);
            File.Move(part, Path.Combine(Folder, hash + kind), overwrite: true);
        }
    }
}
