/*
 * Fills the cheat panel with toggles and buttons when the window is created, each bound to a
 * static setting or an action. The toggles take their first state from the live setting, so the
 * panel shows what is in force at opening. Cloud transfers go through UseCloud, which checks for a
 * key store at each tap and reports the end; service rows may go through Logged, which notes the
 * tap first.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;

// The panel's rows, in the order in which they are shown.
public sealed partial class UICheat
{
    private static CloudStoreManager Cloud => CloudStoreManager.Instance;

    protected override void OnCreated()
    {
        AddToggleValue("一键解锁所有皮肤", WhenOn(AccountCheats.UnlockSkins));
        AddLogRows();
        AddQualityRows();
        AddAccountRows();
        AddCloudRows();
        AddServiceRows();
    }

    private void AddLogRows()
    {
        AddToggle("日志", static isOn => Logger.Enable = isOn, Logger.Enable);
        AddToggle("画圈显示屏幕日志", static isOn => LogViewerExtern.Enable = isOn, LogViewerExtern.Enable);
        // Both toggles are kept because the second row is shown only while the first is on. Opened
        // with isLog false, the detail row is hidden; a tap raises Changed with true and shows it.
        var trace = AddToggle("战斗记录日志", static isOn => LogBattle.isLog = isOn, LogBattle.isLog);
        var detail = AddToggle("战斗日志细节（卡）", static isOn => LogBattle.isLogDetail = isOn, LogBattle.isLogDetail);
        // Sets the visibility for the opening state, as Changed tells only of later taps. Hiding
        // the row leaves isLogDetail as it was.
        detail.Object.SetActive(trace.Value);
        trace.Changed.Add(detail.Object.SetActive);
    }

    private void AddAccountRows()
    {
        AddButton("解锁全职业", AccountCheats.UnlockJobs, "解锁全职业");
        AddButton("解锁全难度", AccountCheats.UnlockDifficulties, "解锁全难度");
        // The amount stands in the label, the argument and the tip, so change all three together.
        AddButton("获取99皮肤券", static () => AccountCheats.AddSkinStamps(99), "获得99皮肤券");
        AddButton("获取50流星", static () => AccountCheats.AddMeteors(50), "获得50流星");
        AddButton("获取50暗流星", static () => AccountCheats.AddDarkMeteors(50), "获取50暗流星");
        AddButton("解锁全图鉴", AccountCheats.UnlockBooks, "解锁全图鉴");
        AddButton("解锁全天赋", AccountCheats.UnlockTalents, "已解锁全部天赋");
        AddButton("增加金卡道具", AccountCheats.AddGoldCard, "已经增加金卡道具");
        AddButton("再一次获得补偿", AccountCheats.ForgetCompensation, "已经重置补偿状态");
        AddButton("获得所有通关奖励", AccountCheats.TakePassRewards, "已获取所有通关奖励");
    }

    private void AddCloudRows()
    {
        // Does not pass through UseCloud, so it can be tapped while Interface is null. The manager
        // is bound here once, whereas the rows below look it up at each tap.
        AddButton("云存档功能初始化", Cloud.Init);
        AddButton("上传云存档", static () => UseCloud(Cloud.UploadData, "云存档上传完成"));
        AddButton("下载云存档", static () => UseCloud(Cloud.DownLoadData, "云存档下载完成"));
        AddButton("下载云存档并自动退出游戏", static () => UseCloud(DownloadAndQuit, "云存档下载完成"));
        // Deletes key by key from the PrefKeyCenter list; a stored key that is not listed there
        // stays.
        AddButton("清空云存档", static () => UseCloud(
            static () => PrefKeyCenter.ReadAllPrefKey().ForEach(static key => Cloud.DeleteByKey(key.KeyName)), "云存档清空完成"));
    }

    private void AddServiceRows()
    {
        AddButton("上传日志", static () => Windows.ShowTipPro("上传报错日志"));
        AddVideoSceneRows();
        AddButton("打开社区论坛", Logged("打开社区论坛", CommunitySdkManager.Instance.OpenForum));
        AddButton("跳转更新", Logged("打开论坛,跳转更新", CommunitySdkManager.Instance.GoUpdate));
        AddButton("检查ip所在地", static () => CountryManager.Instance.ActionByCountry(), "开始检查");
        AddButton("刷新每日cd", AccountCheats.BeginNewDay, "刷新每日cd");
        AddVideoRows();
        AddIdentityRow();
    }

    partial void AddQualityRows();

    partial void AddVideoSceneRows();

    partial void AddVideoRows();

    partial void AddIdentityRow();

    /// <summary>
    /// Logs before acting, so that the line is written even if the action throws.
    /// </summary>
    private static Action Logged(string line, Action action) => () =>
    {
        Debug.Log(line);
        action();
    };

    /// <summary>These rows are about the device's key store, which a desktop lacks unless it was handed one.</summary>
    private static void UseCloud(Action use, string done)
    {
        if (Cloud.Interface is null)
        {
            Windows.ShowTipPro("没有可用的设备云存储");
            return;
        }

        // The closing tip depends on this call returning; an exception skips it.
        use();
        Windows.ShowTipPro(done);
    }

    /// <summary>
    /// The download must come first, as quitting ends the program. With no current host the data is
    /// fetched and the game runs on.
    /// </summary>
    private static void DownloadAndQuit()
    {
        Cloud.DownLoadData();
        Host.Current?.Quit();
    }
}
