/*
 * Checks parts that the game uses only when they are supplied: a crash reporter, a device's key
 * store and files in the data folder. The two services are small classes in memory, put into the
 * context by the prepare step before the game starts, and they record what they are told. Files
 * are laid into the StreamingAssets folder by Lay, and the tests then see whether the game reads,
 * refuses or replaces them.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.IO;
using Dusmere.Engine;
using Xunit;

/// <summary>What the game does not ship, but uses when it is handed one: services, and files in the data folder.</summary>
public sealed class GivenServiceTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("given").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("", true, 0)]
    [InlineData("0123456789", true, 1)]
    [InlineData("0123456789", false, 1)]
    public void A_crash_reporter_with_an_id_hears_each_error_once_and_no_ordinary_line(string appId, bool isLogging, int reports)
    {
        var reporter = new Reporter();
        using var game = new ServicesGame(
            folder,
            $$"""{ "CrashReportAppId": "{{appId}}" }""",
            prepare: () => GameContext.Current.Set<ICrashReportService>(reporter));
        game.Expect("torn page");
        // Switching the log off must not silence the reporter: the third case still expects its
        // one report.
        Logger.Enable = isLogging;

        Debug.Log("a page turned");
        Debug.LogError("a torn page");

        // The reporter's AppId is empty until Start is called, so in the case without an id the
        // count of zero reports carries the proof.
        Assert.Equal((appId, reports), (reporter.AppId, reporter.Heard.Count));
        Assert.All(reporter.Heard, static text => Assert.Contains("torn page", text, StringComparison.Ordinal));
    }

    [Fact]
    public void An_account_travels_through_the_devices_key_store()
    {
        // One store serves all three games, while home and away have separate folders, so the
        // account can only have come across through it.
        var keys = new KeyStore();
        using (Start("home"))
        {
            ServicesGame.Account.startDust = 777;
            AccountDataManager.Instance.SaveAccountData();
            CloudStoreManager.Instance.UploadData();
        }

        using (Start("away"))
        {
            CloudStoreManager.Instance.DownLoadData();
        }

        // The account is looked at after a new start of the second computer, not in the game that
        // fetched it.
        using (Start("away"))
        {
            Assert.Equal(777, ServicesGame.Account.startDust);
        }

        ServicesGame Start(string device) =>
            new(Path.Combine(folder, device), prepare: () => GameContext.Current.Set<CloudStoreExtern>(keys));
    }

    [Theory]
    [InlineData("""[{"Version":"VERSION","HeadKey":"DescNotice(CN)","Desc":"今晚加演"}]""", true)]
    [InlineData("""[{"Version":"VERSION","HeadKey":"DescNotice(CN)","Desc":"今晚加演"},{"Version":3}]""", false)]
    public void Without_a_server_the_notices_of_the_data_folder_are_taken_whole_or_not_at_all(string notices, bool isTaken)
    {
        using var game = new ServicesGame(folder);
        game.Expect("is no list of notices");
        // Laid after the game has started, which is why Init is called again below. The running
        // version is put in, because notices are looked up by version.
        Lay("NoticeDefault.json", notices.Replace("VERSION", Device.Current.Version, StringComparison.Ordinal));

        JsonDataManager.Instance.Init();

        // In the second case the first record is sound, but the one after it has a number for its
        // version and lacks the rest. The list must then be dropped whole, so the sound notice may
        // not appear either.
        Assert.Equal(isTaken, VersionNotice.GetTexts()[0] == "今晚加演");
    }

    [Fact]
    public void The_list_of_devices_replaces_the_file_that_was_laid_out_for_it()
    {
        using var page = new WebPage();
        // The old file must exist before the start, since the test is about replacing it, not
        // creating it.
        string file = Lay("DeviceIDAndAward.json", "old");
        using var game = new ServicesGame(folder, $$"""{ "NoticeAddress": "{{page.Address}}" }""");

        page.Serve("{}");
        // Three requests are answered in order: notices, devices, awards. The ending _2 only tells
        // apart several awards of one device and is cut off, so ABC_2 is written as ABC.
        page.Serve("""{"ABC_2":"Gift"}""");
        page.Serve("{}");

        Assert.Equal("""[{"DeviceId":"ABC","AwardType":"Gift"}]""", File.ReadAllText(file));
    }

    /// <summary>
    /// Creates the folder when it is missing and leaves an existing one as it is, so it can be
    /// called before or after the game starts.
    /// </summary>
    private string Lay(string name, string text)
    {
        string file = Path.Combine(Directory.CreateDirectory(Path.Combine(folder, "StreamingAssets")).FullName, name);
        File.WriteAllText(file, text);
        return file;
    }

    private sealed class Reporter : ICrashReportService
    {
        public string AppId { get; private set; } = "";

        public List<string> Heard { get; } = [];

        public void Start(string appId, string userId) => AppId = appId;

        /// <summary>
        /// Keeps the message alone, so the count shows how often an error was reported and the text
        /// which one it was.
        /// </summary>
        public void ReportHandledError(string name, string message, string stackText) => Heard.Add(message);
    }

    /// <summary>
    /// Numbers are kept as text too, and a key that is missing reads as an empty text instead of
    /// throwing.
    /// </summary>
    private sealed class KeyStore : CloudStoreExtern
    {
        private readonly Dictionary<string, string> texts = [];

        public override void SaveByKey(string key, string text) => texts[key] = text;

        public override void SaveByKey(string key, int number) => texts[key] = $"{number}";

        public override string ReadByKey(string key) => texts.GetValueOrDefault(key, "");

        public override void RemoveByKey(string key) => texts.Remove(key);

        public override void ClearAllKey() => texts.Clear();
    }
}
