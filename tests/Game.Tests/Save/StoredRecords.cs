namespace Dusmere.Game.Tests;

using System.Linq;
using Dusmere.Game.Tests.Content;

/// <summary>
/// Records that players have had in their folders for long. They stand for all of these, so they never change:
/// what can't read them is wrong.
/// </summary>
internal static class StoredRecords
{
    public static string Account { get; } = Read("account");

    public static string Run { get; } = Read("run");

    private static string Read(string name) =>
        string.Concat(Repository.Read($"tests/Game.Tests/Save/Stored/{name}.txt").Split('\n').Skip(1));
}
