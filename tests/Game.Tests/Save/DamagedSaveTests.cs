/*
 * Drives the game through its windows while the save file is damaged, blocked, replaced or held by
 * someone else, and checks what the player is told and what stays on disk. Most tests prepare the
 * folder, start a HeadlessHost on it, play scripted taps and read each message through Confirm. A
 * folder named like the store file with ".new" added makes saving fail, and deleting it lets
 * saving work again. The last test needs no windows and reads damaged account records directly
 * through DataCenter.
 */
namespace Dusmere.Game.Tests;

using System;
using System.IO;
using System.Linq;
using Dusmere.Engine;
using Xunit;

/// <summary>The whole game on a data folder that has come to harm.</summary>
public sealed class DamagedSaveTests : IDisposable
{
    private const string ToTheMenu =
        "until UIStartGameMovie 60\nwait 1\ntap UIStartGameMovie\nwait 0.3\ntap UIStartGameMovie\ngone UIStartGameMovie\nwait 1";

    /// <summary>
    /// xUnit builds a new instance for each test case, so each has a folder of its own, which
    /// Dispose removes.
    /// </summary>
    private readonly string folder = Directory.CreateTempSubdirectory("damaged").FullName;

    private string StoreFile => Path.Combine(folder, "preferences");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void The_player_is_told_what_was_damaged_and_plays_on()
    {
        // The store is closed before the game starts, because the game opens the same file.
        using (var store = new FilePreferenceStore(StoreFile))
        {
            store.SetString(PrefKeyCenter.KeyAccount, "CP8=");
            store.SetString(PrefKeyCenter.KeyRolePre + "Warrior", "?");
            store.SetString(PrefKeyCenter.KeyFlipPre, "CP8=");
        }

        using var host = Start();
        // Three records are damaged but two windows appear: the two runs share the first and the
        // account has the second. Confirm closes one window, so the order of these calls is the
        // order the player sees.
        Assert.StartsWith("斗士、“倒着讲的故事”的记录受损", Confirm(host), StringComparison.Ordinal);
        Assert.StartsWith("账户记录受损", Confirm(host), StringComparison.Ordinal);
        host.Play("tap UIMainMenu/BtnStart\ngone UIMainMenu\nwait 3\ntap Altar\nuntil UIPickCharactorsNew");
    }

    [Fact]
    public void A_folder_that_refuses_is_told_once_and_again_to_who_leaves()
    {
        using var host = Start();
        // Saves once while writing still works, so that the refusals below come from the blocked
        // folder alone.
        Preferences.Current.Save();
        Directory.CreateDirectory(StoreFile + ".new");

        Assert.False(TrySave(1));
        Assert.StartsWith("存档文件夹不许写入", Confirm(host), StringComparison.Ordinal);
        // The second refusal returns false like the first but opens no window: after two seconds
        // the main menu is still on top.
        Assert.False(TrySave(2));
        host.Play("wait 2");
        Assert.IsType<UIMainMenu>(PopupWindowManager.Instance.GetTopWindow());

        // Closing asks first. Trying again fails while the folder is blocked, so the question
        // stays open until BtnStay leads back to the menu.
        host.CloseWindow();
        host.Play("wait 1\ntap BtnAgain\nwait 1\ntap BtnStay\nwait 1");
        Assert.False(host.IsEnding);
        Assert.IsType<UIMainMenu>(PopupWindowManager.Instance.GetTopWindow());

        host.Play("tap UIMainMenu/BtnStart\ngone UIMainMenu\nwait 3\nkey Escape\nwait 1\ntap BtnOK\nwait 1");
        Assert.StartsWith(
            "存档文件夹不许写入",
            Assert.IsType<UISaveRefused>(PopupWindowManager.Instance.GetTopWindow()).Reason.Text,
            StringComparison.Ordinal);
        // With the obstacle gone, the same button saves and the game may end.
        Directory.Delete(StoreFile + ".new");
        host.Play("tap BtnAgain");
        Assert.True(host.IsEnding);

        static bool TrySave(int dust)
        {
            AccountDataManager.Instance.AddStarDust(dust, needTip: false, needFresh: false);
            return Preferences.Current.Save();
        }
    }

    [Fact]
    public void What_only_the_last_save_finds_is_told_before_the_game_ends()
    {
        using var host = Start();
        Preferences.Current.Save();
        // Changes the file behind the running game. The setting below leaves something to save, so
        // the save made on closing is the first to meet the foreign content.
        File.WriteAllText(StoreFile, "another save");
        Preferences.Current.SetInt("step", 1);
        host.CloseWindow();
        Assert.False(host.IsEnding);
        Assert.StartsWith("游戏开着的时候，存档被换成了另一份", Confirm(host), StringComparison.Ordinal);

        // A refusal is in the question already, and no second window says it again.
        Directory.CreateDirectory(StoreFile + ".new");
        Preferences.Current.SetInt("step", 2);
        host.CloseWindow();
        host.Play("wait 2");
        Assert.IsType<UISaveRefused>(PopupWindowManager.Instance.GetTopWindow());
        Directory.Delete(StoreFile + ".new");
        host.Play("tap BtnAgain");
        Assert.True(host.IsEnding);
    }

    [Theory]
    [InlineData("table", "ProtoBufConfigure/DefaultConfigure")]
    [InlineData("locked", "被别的程序占用")]
    [InlineData("unreadable", "没有读取存档的权限")]
    [InlineData("second", "另一个窗口")]
    [InlineData("later", "更新的版本")]
    public void What_stands_in_the_way_of_the_start_is_named_and_no_file_is_touched(string obstacle, string words)
    {
        using (var store = new FilePreferenceStore(StoreFile, isAlone: true))
        {
            // The two settings that the first scene notes on a new computer, and a record that a start would set aside.
            store.SetInt("Quality", 1);
            store.SetInt("firstOpenDeleteOldLogs", 0);
            store.SetString(PrefKeyCenter.KeyRolePre + "Warrior", "?");
        }

        if (obstacle == "unreadable")
        {
            // Permissions don't stop an administrator; a folder in the file's place is refused in the same way.
            File.Move(StoreFile, StoreFile + ".previous");
            Directory.CreateDirectory(StoreFile);
        }

        if (obstacle == "later")
        {
            File.WriteAllText(StoreFile, "PREFS-02 and who knows what");
        }

        string before = Files();
        // A using on null does nothing, so just the chosen obstacle is held. It is taken before
        // the host exists and released after the host is disposed.
        using (obstacle == "locked" ? File.Open(StoreFile, FileMode.Open, FileAccess.Read, FileShare.None) : null)
        using (obstacle == "second" ? new FilePreferenceStore(StoreFile, isAlone: true) : null)
        using (var host = new HeadlessHost(StartOptions.Parse(["--data", folder], GameStart.OptionNames)))
        {
            // Keeps the real reader and wraps it, so that a single table is missing in the "table"
            // case and the others still load.
            var read = ConfigureManager.Instance.GetProtoConfigContent;
            ConfigureManager.Instance.GetProtoConfigContent = name => obstacle == "table" && name == "DefaultConfigure" ? null : read(name);
            // Begins directly and not through Start(), which would wait for a menu that these
            // starts don't reach.
            GameStart.Begin(host.Options);

            Assert.Contains(words, Confirm(host), StringComparison.Ordinal);
            Assert.True(host.IsEnding);
        }

        // Compared only after the using blocks have ended, since a file held with FileShare.None
        // would refuse to be read here.
        Assert.Equal(before, Files());

        // Names and contents go into one sorted text, so a file that was added, removed, renamed
        // or changed makes a difference.
        string Files() =>
            string.Join(' ', Directory.GetFiles(folder).Order().Select(file => file + Convert.ToHexString(File.ReadAllBytes(file))));
    }

    [Fact]
    public void An_account_that_is_blank_or_cut_anywhere_is_kept_and_reported()
    {
        using var game = new AccountGame().Start();
        game.Expect("cannot be read and was set aside");
        byte[] whole = Convert.FromBase64String(StoredRecords.Account);
        // Lengths run from 0 to one byte less than the whole, so each text is a true cut and the
        // intact record is never among them. The blank text comes last.
        foreach (string text in Enumerable.Range(0, whole.Length).Select(length => Convert.ToBase64String(whole, 0, length)).Append(" "))
        {
            Preferences.Current.SetString("account", text);

            Assert.Null(DataCenter.Instance.ReadOrSetAside<QellData.AccountData>("account", SaveNotice.Account));

            // Exactly one notice is expected in each round, which also requires Take to empty the
            // list.
            Assert.Equal([SaveNotice.Account], SaveNotices.Instance.Take());
            Assert.Equal(text, Preferences.Current.GetString("account_Damaged1", "none"));
            // Frees the key, so that the next round's text can be set aside under the same name.
            Preferences.Current.Delete("account_Damaged1");
        }
    }

    /// <summary>
    /// Reads the text before the click, because the click closes the window. The wait afterwards
    /// lets it go, so that the next call can't find the same one again.
    /// </summary>
    private static string Confirm(HeadlessHost host)
    {
        host.Play("until UIPopupOneButtonDialog");
        var box = Assert.IsType<UIPopupOneButtonDialog>(PopupWindowManager.Instance.GetTopWindow());
        string text = box.tipsText!.Text;
        box.button!.Click.Invoke();
        host.Play("wait 0.5");
        return text;
    }

    private HeadlessHost Start()
    {
        var host = new HeadlessHost(StartOptions.Parse(["--data", folder], GameStart.OptionNames));
        Guide.GuideManager.Instance.PassOverEverything();
        GameStart.Begin(host.Options);
        host.Play(ToTheMenu);
        return host;
    }
}
