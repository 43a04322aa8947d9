namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>
/// For support: switches logging on, shows where the log lies, deletes it, and copies the identifiers that a player is
/// asked for. The settings open it when their icon is held.
/// </summary>
[TemplatePath("PopWindow/UILogPanel")]
public sealed class LogWindow : PopupWindow
{
    public LogWindow() => isOpaque = false;

    public Toggle toggleLog { get; set; } = null!;

    public Label TextLogToggle { get; set; } = null!;

    public Button BtnShareLog { get; set; } = null!;

    public Label TextShareLog { get; set; } = null!;

    public Button BtnDeleteLog { get; set; } = null!;

    public Label TextDeleteLog { get; set; } = null!;

    public Label TextDeviceId { get; set; } = null!;

    public Button BtnGetDeviceId { get; set; } = null!;

    public Label TextUserId { get; set; } = null!;

    public Button BtnGetUserId { get; set; } = null!;

    public void OnLogToggleValueChanged(bool isOn)
    {
        Logger.Enable = isOn;
        LogViewerExtern.Enable = isOn;
    }

    /// <summary>Shows the player the folder with the newest log file, ready to be sent.</summary>
    public void OnBtnShareLog()
    {
        if (!Social.OrvNativeShare.Instance.ShareLog())
        {
            PopupWindowManager.Instance.ShowTipByKey("UINoLog", false);
        }
    }

    public void OnBtnDeleteLog() => Logger.GetFileLogger()?.DeleteSavedLogFiles();

    public void OnBtnClose() => Close();

    public void BtnCopyDeviceIdToClipBoard() => Copy(TextDeviceId);

    public void BtnCopyUserId() => Copy(TextUserId);

    protected override void OnCreated()
    {
        toggleLog.Changed.Add(OnLogToggleValueChanged);
        BtnShareLog.Click.Add(OnBtnShareLog);
        BtnDeleteLog.Click.Add(OnBtnDeleteLog);
        BtnGetDeviceId.Click.Add(BtnCopyDeviceIdToClipBoard);
        BtnGetUserId.Click.Add(BtnCopyUserId);
    }

    protected override void OnStarted()
    {
        Write(TextLogToggle, "日志开关");
        Write(TextShareLog, "分享日志");
        Write(TextDeleteLog, "删除日志缓存");
        GetDeviceId();
    }

    private static void Write(Label? label, string text)
    {
        if (label is not null)
        {
            label.Text = text;
        }
    }

    private static void Copy(Label? label)
    {
        if (label is not null && Host.Current is { } host)
        {
            host.Clipboard = label.Text;
            PopupWindowManager.Instance.ShowTipByKey("UIcoversuccess", false);
        }
    }

    private void GetDeviceId()
    {
        try
        {
            Write(TextUserId, DeviceId.GetChanelUserIdStr());
            Write(TextDeviceId, DeviceId.Current);
        }
        catch (Exception failure)
        {
            // Without the identifier itself: errors may be sent off the computer.
            Debug.LogError(failure.Message);
        }
    }
}
