namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;

/// <summary>Short texts that change when something else does.</summary>
internal static class Fingerprint
{
    /// <summary>Of a folder of the builder's own source files; its project writes them into the program.</summary>
    public static string OfCode(string folder) => SharedStore.KeyOf(
        typeof(Fingerprint).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
            .First(attribute => attribute.Key == folder + "Code").Value!);

    /// <summary>Of the names, lengths and times of files, none of which is read.</summary>
    public static string OfFiles(string code, IEnumerable<string> files) =>
        SharedStore.KeyOf(files.Select(path => new FileInfo(path))
            .Select(file => $"{file.FullName}|{file.Length}|{file.LastWriteTimeUtc.Ticks}")
            .Prepend(code));
}
