/*
 * Lets tests read files by their path from the repository's root, which the build stores in the
 * assembly's metadata.
 */
namespace Dusmere.Game.Tests.Content;

using System.IO;
using System.Linq;
using System.Reflection;

/// <summary>The folder that the tests were built from.</summary>
internal static class Repository
{
    /// <summary>
    /// Single throws unless exactly one attribute has the key RepoRoot, so a wrong build setup
    /// shows on first use.
    /// </summary>
    public static string Root { get; } =
        typeof(Repository).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().Single(data => data.Key == "RepoRoot").Value!;

    public static string Read(string file) => File.ReadAllText(Path.Combine(Root, file));
}
