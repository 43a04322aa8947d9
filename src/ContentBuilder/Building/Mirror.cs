namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.IO;
using System.Linq;

/// <summary>Brings the built files to a program's own folder, as a build of that program would.</summary>
internal static class Mirror
{
    public static void Update(string built, string copy)
    {
        Directory.CreateDirectory(copy);
        HashSet<string> names = [.. NamesIn(built).Where(name => !name.Split('/', '\\').Any(part => part.StartsWith('.')))];
        foreach (string gone in NamesIn(copy).Where(name => !names.Contains(name)))
        {
            File.Delete(Path.Combine(copy, gone));
        }

        foreach (string name in names)
        {
            var (source, target) = (new FileInfo(Path.Combine(built, name)), new FileInfo(Path.Combine(copy, name)));
            if (!target.Exists || target.Length != source.Length || target.LastWriteTimeUtc != source.LastWriteTimeUtc)
            {
                // The old file may be a hard link, which must not be written through.
                target.Directory!.Create();
                target.Delete();
                source.CopyTo(target.FullName).LastWriteTimeUtc = source.LastWriteTimeUtc;
            }
        }
    }

    private static string[] NamesIn(string folder) =>
        [.. Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(folder, file))];
}
