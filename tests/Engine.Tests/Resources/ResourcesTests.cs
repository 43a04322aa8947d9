/*
 * Checks how Resources finds, lists and loads files below its root. The constructor writes a small
 * tree into a temporary folder and points Resources of the entered context at it; Dispose leaves
 * the context before it deletes the folder.
 */
namespace Dusmere.Engine.Tests;

using System;
using System.IO;
using System.Threading;
using Xunit;

public sealed class ResourcesTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("resources").FullName;
    private readonly GameContext game = new();
    private readonly GameContext.Scope scope;

    public ResourcesTests()
    {
        scope = game.Enter();
        Write("Language/zh-CN.txt", "纸");
        Write("Language/old/zh-TR.txt", "紙");
        // Two files share one name apart from the extension: "Atlas/icon" must answer with the
        // json, and the picture is reached by its full name.
        Write("Atlas/icon.json", "{}");
        Write("Atlas/icon.webp", "picture");
        Write(".stamp", "hidden");
        Resources.Current.Root = folder;
    }

    [Theory]
    [InlineData("Language/zh-CN", "纸")]
    [InlineData("/language/ZH-cn", "纸")]
    [InlineData("Atlas/icon", "{}")]
    [InlineData("atlas/Icon.webp", "picture")]
    [InlineData("Language", null)]
    [InlineData("Language/fr", null)]
    [InlineData("", null)]
    [InlineData("../secret", null)]
    public void Finds_files_without_extension_and_case(string path, string? text) => Assert.Equal(text, Resources.Current.Text(path));

    /// <summary>
    /// The names come back sorted, without extension and in the case used on disk, though the
    /// folder was asked for in lower case.
    /// </summary>
    [Fact]
    public void Lists_a_folder_with_all_below() =>
        Assert.Equal(["Language/old/zh-TR", "Language/zh-CN"], Resources.Current.List("language/"));

    [Fact]
    public void Answers_of_the_background_come_with_a_frame()
    {
        string? answer = null;
        bool isMissingReported = false;
        Resources.Current.LoadLater("Language/zh-CN", bytes => $"{bytes.Length} bytes", text => answer = text);
        Resources.Current.LoadLater("Nowhere", bytes => "", text => isMissingReported = text is null);
        var queue = game.Get<MainThread>();
        // No frame runs here, so the test empties the main thread's queue itself until both
        // answers have come, for at most 5 seconds. A missing file is answered with null, not with
        // the converter's text.
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                queue.Run();
                return answer is not null && isMissingReported;
            },
            5000));
        // The one character takes three bytes in UTF-8, which WriteAllText writes without a byte
        // order mark.
        Assert.Equal("3 bytes", answer);
    }

    public void Dispose()
    {
        scope.Dispose();
        game.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    private void Write(string path, string text)
    {
        string file = Path.Combine(folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }
}
