/*
 * Checks that saves can be uploaded to a shared folder and restored from it, by playing whole
 * games against real files. Each computer is a subfolder of a temporary root, and both reach the
 * same "shared" folder, so starting a game twice under one name is a restart that finds the
 * earlier saves. Start opens such a game, SetDust marks the account with a number that can be
 * recognised later, and Upload returns the text of the written backup. The tests then edit,
 * replace or block these files and look at the tips, the preferences and the account. A restored
 * account is checked after a new start, because the game ends once a restore has succeeded.
 */
namespace Dusmere.Game.Tests;

using System;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Xunit;

public sealed class CloudTests : IDisposable
{
    /// <summary>
    /// The path is relative to the computer's own folder: from root/home it leads to root/shared,
    /// the folder that Backup points into.
    /// </summary>
    private const string Shared = """{ "CloudFolder": "../shared" }""";
    private const string WarriorRun = "AndroidTest_201912_Hero_Warrior";

    /// <summary>
    /// xUnit builds a new instance for each test case, so each one has its own root and no backup
    /// can leak from one to the next.
    /// </summary>
    private readonly string root = Directory.CreateTempSubdirectory("cloud").FullName;

    private static AndroidCloudServiceManager Cloud => AndroidCloudServiceManager.Instance;

    /// <summary>
    /// Throws when no such window is open, so reading it also proves that the question was asked.
    /// </summary>
    private static string Question => PopupWindowManager.Instance.Find<UITwoButtonTipWndProOutside>()!.content.Text;

    private string Backup => Path.Combine(root, "shared", FolderCloudService.FileName);

    public void Dispose() => Directory.Delete(root, recursive: true);

    [Fact]
    public void A_save_travels_through_a_shared_folder_and_what_it_replaced_can_be_brought_back()
    {
        const string OpenAndLogIn = "tap BtnCloudService\nwait 0.6\ntap BtnLogin\nwait 0.5\n";
        using (var home = Start("home", "Campsite_new"))
        {
            // 777 is saved before the upload, so finding it on the other computer shows that the
            // account came through the backup.
            SetDust(777);
            home.Play(OpenAndLogIn);
            Assert.False(PlayedGame.Shows("Parcel"));
            home.Play("tap BtnUpLoad\nwait 0.5");
            // Nothing lies in the shared folder yet, so the question has no kept copy to name. At
            // the second upload there is a backup to replace, and the question must name the copy;
            // that upload is then declined.
            Assert.DoesNotContain("Dusmere.previous", Question, StringComparison.Ordinal);
            home.Play("tap BtnOK\nuntil Parcel\nwait 0.8\nuntil UIShowTopTipOutside 0");
            Assert.True(SortingLayers.Current["TipsLayer"] > SortingLayers.Current["WindowsLayer"], "the tip lies behind the window");
            home.Play("tap BtnUpLoad\nwait 0.5");
            Assert.Contains("Dusmere.previous", Question, StringComparison.Ordinal);
            home.Play("tap BtnNo\nwait 0.5\ntap UICloudPanel/BtnClose\nuntil BtnCloudService");
        }

        using (var away = Start("away", "Campsite_new"))
        {
            SetDust(5);
            away.Play(OpenAndLogIn + "until Parcel\ntap BtnDownLoad\nwait 0.5\ntap BtnOK\nwait 0.1");
            // The restore has been accepted but the game still runs. This later save must not win:
            // the next start has to show 777, and the kept copy has to hold 5, not 6.
            SetDust(6);
            away.Play("wait 2.5");
            Assert.True(away.Host.IsEnding);
            Assert.False(File.Exists(Cloud.filePath));
        }

        using (var away = Start("away"))
        {
            Assert.Equal(777, ServicesGame.Account.startDust);
            Assert.True(Cloud.IsLogin());
            // Assert.Single demands exactly one copy of what the restore replaced. Laid over the
            // shared backup, it goes back through the ordinary download, and the third start shows
            // 5.
            File.Copy(Assert.Single(Copies("away")), Backup, overwrite: true);
            Cloud.DownLoad();
            away.Play("wait 0.5");
        }

        using (Start("away"))
        {
            Assert.Equal(5, ServicesGame.Account.startDust);
        }
    }

    [Fact]
    public void A_cut_foreign_or_hostile_backup_changes_nothing_and_the_player_is_told()
    {
        using var game = Start("home");
        game.Expect("云存档下载失败", "The backup's record");
        SetDust(777);
        string whole = Upload(game);
        // Without its sum an edited backup cannot be refused for a wrong sum, so the cases built
        // from this text must fail on their contents. The flipped bits are made in the whole text,
        // which keeps its sum.
        string good = WithoutSum(whole);
        // The account now differs from the backup, so a restore that slipped through would change
        // the entries compared below.
        SetDust(5);
        // A record reads key-kind-text-number; with kind 1 for text and 0 for a number. The places
        // length * step / 13 spread twelve flips and twelve cuts evenly: a text of 1300 characters
        // is hit at 100, 200 and so on up to 1200. Other cases rename the account's key, put a
        // Warrior's run under another hero, change a record's kind, repeat a key, or put more
        // blanks than LargestBackup before a sound backup.
        string[] backups =
        [
            .. Enumerable.Range(1, 12).Select(step => WithFlippedBit(whole.Length * step / 13)),
            "",
            "\n",
            "<html>Sign in to go on</html>;\n",
            .. Enumerable.Range(1, 12).Select(step => good[..(good.Length * step / 13)]),
            good[..(good.LastIndexOf("TotalOnlineTime", StringComparison.Ordinal))],
            good.Replace("accountData_AndroidTest", "accountData_Another", StringComparison.Ordinal),
            With(PrefKeyCenter.KeyAccount, " "),
            With(PrefKeyCenter.KeyAccount, "AAAA"),
            With(PrefKeyCenter.KeyAccount, "Cv////8P"),
            With(WarriorRun, "not Base64!"),
            With(WarriorRun, "AA-AA"),
            With("AndroidTest_201912_Hero_Samurai", Preferences.Current.GetString(WarriorRun)),
            With(PrefKeyCenter.KeyLastUploadTime, "<size=9999>a b c 1:1:1 d"),
            good.Replace(WarriorRun + "-1-", WarriorRun + "-0-", StringComparison.Ordinal),
            good.TrimEnd() + WarriorRun + "-1-////-0;\n",
            new string(' ', FolderCloudService.LargestBackup) + ";" + good,
        ];
        // ToList takes a snapshot; comparing with the live Entries alone would compare the store
        // with itself.
        var before = Preferences.Current.Entries.ToList();

        foreach (string backup in backups)
        {
            File.WriteAllText(Backup, backup);
            // Cleared in each round, so that the check below demands one tip for each backup
            // instead of a growing list.
            game.Tips.Clear();
            Cloud.DownLoad();
            game.Play("wait 0.4");
            Assert.Equal(["UITipDownLoadFail"], game.Tips);
            Assert.Equal(before, Preferences.Current.Entries);
        }

        Assert.IsType<FilePreferenceStore>(Preferences.Current);
        Assert.False(game.Host.IsEnding);
        // A refused backup must be turned down before the game copies its own saves aside, so no
        // copy may be left.
        Assert.Empty(Copies("home"));

        // Turns over the lowest bit of one character, so that "0" becomes "1" and the length stays
        // the same.
        string WithFlippedBit(int place) => $"{whole[..place]}{(char)(whole[place] ^ 1)}{whole[(place + 1)..]}";

        // Replaces what stands between "key-1-" and the next dash: with the text AAAA,
        // "K-1-old-0;" becomes "K-1-AAAA-0;". A key that is not in the backup leaves it unchanged,
        // and the case would then test nothing.
        string With(string key, string text) => Regex.Replace(good, $"(?<={key}-1-)[^-]*", text);
    }

    /// <summary>A folder stands in the place of the file that is to be written, which every system refuses.</summary>
    [Theory]
    [InlineData("test2.txt", "UITipDownLoadNotWritten")]
    [InlineData("preferences.new", "UITipDownLoadNotWritten")]
    public void A_restore_that_this_computers_disk_refuses_does_not_blame_the_backup(string place, string tip)
    {
        using var game = Start("home");
        game.Expect("云存档下载失败");
        // The backup is sound here, so the only thing that can fail is writing on this computer,
        // and the tip must say so.
        Upload(game);
        Directory.CreateDirectory(Path.Combine(root, "home", place));
        var before = Preferences.Current.Entries.ToList();

        Cloud.DownLoad();
        game.Play("wait 0.4");

        Assert.Equal([tip], game.Tips);
        Assert.Equal(before, Preferences.Current.Entries);
    }

    [Fact]
    public void Settings_that_cannot_be_read_are_named_where_the_player_was_sent_to_set_them()
    {
        // Single backslashes make this invalid JSON, since \U is not an escape that JSON knows. It
        // is the mistake a player makes by pasting a Windows path.
        using var game = new ServicesGame(Path.Combine(root, "home"), """{ "CloudFolder": "C:\Users\me\Synced" }""");
        game.Expect("services.json cannot be read");

        PopupWindowManager.Instance.showPopupWindow<UICloudPanel>();
        game.Play("wait 0.1");

        Assert.Contains("services.json 读不懂", PlayedGame.TextOf("Hint"), StringComparison.Ordinal);
    }

    [Fact]
    public void A_backup_brings_a_run_with_its_checkpoint_and_only_the_keys_of_the_games_own_list()
    {
        using var game = Start("home");
        SampleStages.Enter(SampleStage.Run);
        string checkpoint = Preferences.Current.GetString(WarriorRun + PrefKeyCenter.KeyMapStart, "none");
        string good = WithoutSum(Upload(game));
        // Deleted after the upload, so that only the backup can bring the checkpoint back.
        Preferences.Current.Delete(WarriorRun + PrefKeyCenter.KeyMapStart);
        // A run that does not exist is written as a single blank, and the restore below must
        // accept that, although the same blank is refused for the account.
        Assert.Contains("AndroidTest_201912_Hero_Chanllenge-1- -0;", good, StringComparison.Ordinal);
        // Two records with keys that must be ignored are planted, deviceId and DeckTestKey. The
        // changed TotalOnlineTime shows that the edited backup was taken at all; without it, a
        // refused backup would pass the checks for the planted keys too.
        File.WriteAllText(Backup, "deviceId-1-stolen-0;"
            + good.Replace("TotalOnlineTime-0--1-0;", "TotalOnlineTime-0--1-3600;DeckTestKey-0--1-7;", StringComparison.Ordinal));

        Cloud.DownLoad();
        game.Play("wait 0.1");

        Assert.Equal(checkpoint, Preferences.Current.GetString(WarriorRun + PrefKeyCenter.KeyMapStart));
        Assert.Equal(3600, Preferences.Current.GetInt("TotalOnlineTime"));
        Assert.Equal(0, Preferences.Current.GetInt("DeckTestKey"));
        Assert.NotEqual("stolen", DeviceId.Current);
    }

    [Fact]
    public void Two_mistaken_uploads_replace_no_backup_for_good_whatever_later_dates_a_clock_that_ran_ahead_has_left()
    {
        var clock = new TestClock();
        using var game = Start("home", clock: clock);
        string replaced = Upload(game);
        // Fills the folder with as many copies as are kept, all named for the year 2999, so they
        // sort after those made now. If the copies with the lowest names were dropped, the new
        // ones would go first.
        for (int i = 0; i < FolderCloudService.CopiesKept; i++)
        {
            File.WriteAllText(Path.Combine(root, "shared", $"{FolderCloudService.PreviousName}29990101-0000{i:00}.backup"), "");
        }

        foreach (int mistaken in new[] { 5, 6 })
        {
            SetDust(mistaken);
            Upload(game);
            // Copies are named by time, so a second must pass between uploads for each to get a
            // name of its own.
            clock.Now = clock.Now.AddSeconds(1);
        }

        string[] copies = Directory.GetFiles(Path.Combine(root, "shared"), FolderCloudService.PreviousName + "*");
        // The first mistaken upload sets the good backup aside and the second sets aside the first
        // mistake. The lowest name is therefore the good one, and it must still be there while the
        // number of copies stays at the limit.
        Assert.Equal((FolderCloudService.CopiesKept, replaced), (copies.Length, File.ReadAllText(copies.Min()!)));
    }

    [Fact]
    public void The_latest_backups_that_uploads_replace_stay_beside_the_new_one()
    {
        var clock = new TestClock();
        using var game = Start("home", clock: clock);
        // With three copies kept, uploads 0 to 4 would set 0 to 3 aside and drop 0, leaving 1, 2
        // and 3 beside the current 4; that is backups[1..^1]. ToList makes the uploads happen
        // before the folder is read.
        var backups = Enumerable.Range(0, FolderCloudService.CopiesKept + 2).Select(UploadWith).ToList();

        string[] copies = Directory.GetFiles(Path.Combine(root, "shared"), FolderCloudService.PreviousName + "*");
        Assert.Equal(backups[1..^1], copies.Order().Select(File.ReadAllText));

        string UploadWith(int dust)
        {
            SetDust(dust);
            clock.Now = clock.Now.AddSeconds(1);
            return Upload(game);
        }
    }

    [Fact]
    public void Who_fetches_yesterdays_save_on_a_second_computer_still_has_todays_spins_of_the_wheel()
    {
        var clock = new TestClock();
        using (var home = Start("home", clock: clock))
        {
            Assert.NotNull(Turntable.Spin());
            Upload(home);
        }

        clock.Now = clock.Now.AddDays(1);
        using (var away = Start("away", clock: clock))
        {
            // The second computer has already begun its new day before the restore. The last check
            // proves that this does not keep the fetched save, which is from yesterday, from being
            // refreshed as well.
            AccountDataManager.Instance.ReFreshDayFirstReward();
            Cloud.DownLoad();
            away.Play("wait 0.1");
        }

        using (Start("away", clock: clock))
        {
            // The restored save still lacks the spin used yesterday; only the refresh that follows
            // gives it back.
            Assert.Equal(Turntable.DayWatchAdLimitTime - 1, Turntable.SpinsLeft);
            AccountDataManager.Instance.ReFreshDayFirstReward();
            Assert.Equal(Turntable.DayWatchAdLimitTime, Turntable.SpinsLeft);
        }
    }

    [Fact]
    public void A_failed_upload_names_no_backup_and_frees_the_window()
    {
        using var game = Start("home", "Campsite_new");
        game.Expect("云存档上传失败");
        // A folder in the place of the backup makes the upload fail when it writes.
        Directory.CreateDirectory(Backup);

        // Escape at the end must close the panel, which shows that the failed upload no longer
        // holds it.
        game.Play("tap BtnCloudService\nwait 0.6\ntap BtnLogin\nwait 0.5\ntap BtnUpLoad\nwait 0.5\n"
            + "tap BtnOK\nwait 0.5\nkey Escape\ngone UICloudPanel 1");

        Assert.Equal((false, ""), (Cloud.HasCloudData, Cloud.CloudDataTime));
        // GetFiles does not list the blocking folder, so this finds only half-written files that
        // the upload has left behind.
        Assert.Empty(Directory.GetFiles(Path.Combine(root, "shared")));
    }

    [Fact]
    public void Without_a_setting_the_backup_lies_beside_the_saves_but_a_samples_never_does()
    {
        string folder = Path.Combine(root, "home");
        using (new ServicesGame(folder))
        {
            Assert.Equal(Path.Combine(folder, "cloud"), Cloud.Service.Place);
        }

        using (new ServicesGame(folder, Shared, prepare: Preferences.Detach))
        {
            // The two paths are joined so that one check covers both: neither may lie anywhere
            // under the test's root.
            Assert.DoesNotContain(root, Cloud.Service.Place + Cloud.filePath, StringComparison.Ordinal);
        }
    }

    [Fact]
    public void A_service_that_wants_a_phone_number_gets_one_request_a_minute_and_closes_its_login()
    {
        var phones = new PhoneCloud();
        using var game = new ServicesGame(Path.Combine(root, "home"), prepare: () => GameContext.Current.Set<ICloudService>(phones));
        PopupWindowManager.Instance.showPopupWindow<UICloudPanel>();

        // The second tap comes 59 seconds after the first, still inside the minute, and must send
        // nothing.
        game.Play("wait 0.6\ntap BtnLogin\nwait 0.5\ntap InputPhoneNum\ntype 555\ntap BtnGetSignCode\nwait 59\ntap BtnGetSignCode");
        Assert.Equal(1, phones.Requests);
        // With the day's count at 5, the next tap must be answered with the tip about the daily
        // limit. It comes 62.5 seconds after the first one, so the minute no longer stands in its
        // way.
        Preferences.Current.SetInt(PrefKeyCenter.KeyDayGetSignCodeNum, 5);
        // The first login is tried with no code typed and fails; the second, with 42, succeeds and
        // must close the window by itself.
        game.Play("wait 3.5\ntap BtnGetSignCode\nwait 0.5\ntap UILoginByPhoneNum/BtnLogin\nwait 0.5\n"
            + "tap InputSignCode\ntype 42\ntap UILoginByPhoneNum/BtnLogin\ngone UILoginByPhoneNum 1");

        Assert.Equal(["UITipGetSecurityCodeSuccess", "UITipGetSecurityCodeNumMax", "UITipLoginFail", "UITipLoginSuccess"], game.Tips);
        Assert.EndsWith("555", PlayedGame.TextOf("TextAccount"), StringComparison.Ordinal);
        // The service logs out without telling the panel, which has to notice by itself and show
        // its login button again.
        phones.Logout();
        game.Play("until UICloudPanel/BtnLogin 0.6");
    }

    /// <summary>
    /// Changes the account in memory and saves it at once, since an upload or a restart works with
    /// what is saved.
    /// </summary>
    private static void SetDust(int dust)
    {
        ServicesGame.Account.startDust = dust;
        AccountDataManager.Instance.SaveAccountData();
    }

    /// <summary>As an older version has written it.</summary>
    private static string WithoutSum(string backup) => Regex.Replace(backup, "Sum-[^;]*;", "");

    /// <summary>
    /// The settings and the clock are handed over while the game is being built, so the first
    /// things it does already use them.
    /// </summary>
    private ServicesGame Start(string computer, string scene = "EmptyScene", TestClock? clock = null) =>
        new(Path.Combine(root, computer), Shared, scene, () => GameContext.Current.Set<TimeProvider>(clock));

    private string[] Copies(string computer) =>
        Directory.GetFiles(Path.Combine(root, computer), AndroidCloudServiceManager.BeforeRestore + "*");

    /// <summary>
    /// Play lets the game run on for a moment before the file is read. Reading throws if no backup
    /// was written, so a failed upload cannot go unnoticed here.
    /// </summary>
    private string Upload(ServicesGame game)
    {
        Cloud.Upload();
        game.Play("wait 0.1");
        return File.ReadAllText(Backup);
    }

    /// <summary>Sends one code, which is 42, and never finds the backup.</summary>
    private sealed class PhoneCloud : ICloudService
    {
        public int Requests { get; private set; }

        public string Place => "";

        public bool IsReachable => true;

        public bool IsHardCore => false;

        public bool IsLogin { get; private set; }

        public string UserId => "";

        public void HardcoreLogin(Action<string> onSuccess, Action<string> onFail) => onFail("");

        /// <summary>
        /// Counts each request but grants only the first, so Requests shows how often the game has
        /// really asked.
        /// </summary>
        public void QuerySmsCode(string phoneNumber, Action<bool> wasSent) => wasSent(++Requests == 1);

        public void CheckSmsCode(string phoneNumber, string code, Action onSuccess, Action<string> onFail)
        {
            // The state is set before the callback runs, so whoever is called back already sees
            // the login.
            IsLogin = code == "42";
            (IsLogin ? onSuccess : () => onFail("wrong code"))();
        }

        public void Logout() => IsLogin = false;

        public void Upload(string file, Action<string> onSuccess, Action<string> onFail) => onFail("");

        public void Download(string file, Action<string> onSuccess, Action<string> onFail) => onFail(FolderCloudService.NoBackup);
    }
}
