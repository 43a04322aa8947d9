namespace Dusmere.Game.Tests;

using System;
using System.IO;
using Dusmere.Engine;
using Xunit;

/// <summary>The whole game on a data folder that has come to harm.</summary>
public sealed class DamagedSaveTests : IDisposable
{
    private const string ToTheMenu = "until UIStartGameMovie 60\nwait 1\ntap UIStartGameMovie\nwait 0.3\ntap UIStartGameMovie\ngone UIStartGameMovie\nwait 1";

    private readonly string folder = Directory.CreateTempSubdirectory("damaged").FullName;

    private string StoreFile => Path.Combine(folder, "preferences");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void ThePlayerIsToldWhatWasDamagedAndPlaysOn()
    {
        using (var store = new FilePreferenceStore(StoreFile))
        {
            store.SetString(PrefKeyCenter.KeyAccount, "CP8=");
            store.SetString(PrefKeyCenter.KeyRolePre + "Warrior", "?");
            store.SetString(PrefKeyCenter.KeyFlipPre, "CP8=");
        }

        using var host = Start();
        Assert.StartsWith("斗士、翻转故事的记录受损", Confirm(host), StringComparison.Ordinal);
        Assert.StartsWith("账户记录受损", Confirm(host), StringComparison.Ordinal);
        host.Play("tap UIMainMenu/BtnStart\ngone UIMainMenu\nwait 3\ntap Altar\nuntil UIPickCharactorsNew");
    }

    [Fact]
    public void ADiskThatRefusesIsToldWhenItHappensAndOnce()
    {
        using var host = Start();
        Preferences.Current.Save();
        Directory.CreateDirectory(StoreFile + ".new");

        Assert.False(TrySave(1));
        Assert.StartsWith("进度未能写入磁盘", Confirm(host), StringComparison.Ordinal);
        Assert.False(TrySave(2));
        host.Play("wait 2");
        Assert.IsType<UIMainMenu>(PopupWindowManager.Instance.GetTopWindow());

        static bool TrySave(int dust)
        {
            AccountDataManager.Instance.AddStarDust(dust, needTip: false, needFresh: false);
            return Preferences.Current.Save();
        }
    }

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
        GameStart.Begin(host.Options);
        host.Play(ToTheMenu);
        return host;
    }
}
