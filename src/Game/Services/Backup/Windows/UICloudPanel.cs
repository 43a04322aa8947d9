/*
 * Shows the state of the cloud backup and lets the player log in, log out, upload and download.
 * OnStarted wires the buttons, draws the first state through Refresh, then hooks the panel into
 * AndroidCloudServiceManager, whose callbacks redraw it or end an upload. Questions go through
 * Ask, which runs the action only after a yes and while the service is reachable. A timer compares
 * the service's login with isLogin, and isWait bars the way out and further uploads and downloads
 * until EndUpload.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>The saves of this computer beside those in the cloud, and the way from each to the other.</summary>
[TemplatePath("PopWindow/UICloudPanel")]
public sealed class UICloudPanel : PopupWindow
{
    private const float CloseDelay = 0.5f;
    private const float LoginPoll = 0.5f;

    /// <summary>An upload is under way.</summary>
    private bool isWait;
    /// <summary>
    /// The login as last drawn, written only by RefreshLoginState. Upload and download judge by it,
    /// and the poll redraws when Cloud.IsLogin() differs from it.
    /// </summary>
    private bool isLogin;

    public UICloudPanel() => isOpaque = false;

    public Button BtnClose { get; set; } = null!;

    public Button BtnUpLoad { get; set; } = null!;

    public Button BtnDownLoad { get; set; } = null!;

    public Button BtnLogin { get; set; } = null!;

    public Button BtnLogout { get; set; } = null!;

    public Label TextUpLoad { get; set; } = null!;

    public Label TextDownLoad { get; set; } = null!;

    public Label TextAccount { get; set; } = null!;

    public Label TextPlace { get; set; } = null!;

    /// <summary>How to share the backup with another computer, or why the settings for that have no effect.</summary>
    public LocalizedText Hint { get; set; } = null!;

    /// <summary>Where the file with these settings lies, or is to be made.</summary>
    public Label TextSettings { get; set; } = null!;

    /// <summary>The parcel that hangs from the cloud while that holds a backup.</summary>
    public SceneObject Parcel { get; set; } = null!;

    private static AndroidCloudServiceManager Cloud => AndroidCloudServiceManager.Instance;

    private static PopupWindowManager Windows => PopupWindowManager.Instance;

    private static LocalizationManager Texts => LocalizationManager.Instance;

    /// <summary>
    /// Returning true without asking the base class keeps the panel open during an upload. The
    /// close button comes through here too, so it obeys the same rule.
    /// </summary>
    public override bool OnBackKey() => isWait || base.OnBackKey();

    public void RefreshLoginState()
    {
        isLogin = Cloud.IsLogin();
        BtnLogin.Object.SetActive(!isLogin);
        BtnLogout.Object.SetActive(isLogin);
        TextAccount.Text = isLogin ? Cloud.GetUserAccountId() : Texts.GetString("UITipPleaseLogin");
    }

    public void RefreshText()
    {
        // Called for its tip alone: the texts are filled in even when the service cannot be
        // reached.
        CheckReachable();
        bool hasBackup = CloudStoreManager.Instance.HasCloudData();
        Parcel.SetActive(hasBackup);
        TextDownLoad.Text = hasBackup ? Caption(CloudStoreManager.Instance.GetCloudTime()) : Texts.GetString("UIBubbleNothing");
        TextUpLoad.Text = Caption(NetworkTimeManager.Instance.GetNetDateTime());

        static string Caption(string time) => Texts.GetString("UI06GameTitle") + "\n" + time.ToBjsTime();
    }

    protected override void OnStarted()
    {
        BtnClose.Click.Add(() => OnBackKey());
        BtnUpLoad.Click.Add(AskUpload);
        BtnDownLoad.Click.Add(AskDownload);
        BtnLogin.Click.Add(Login);
        BtnLogout.Click.Add(() => Ask("UITipConfirmLogout", Logout));
        BtnClose.Object.SetActive(false);
        TimerManager.Instance.addDelayTimerf(CloseDelay, _ => BtnClose.Object.SetActive(true), this);
        TimerManager.Instance.addDelayTimerf(LoginPoll, LoginPoll, _ => RefreshLoginStateAssist(), this);

        // Names of folders and accounts are shown as they are, never read as markup.
        TextAccount.Layout.IsRich = TextPlace.Layout.IsRich = TextSettings.Layout.IsRich = false;
        TextPlace.Text = Cloud.Service.Place;
        TextSettings.Text = ServiceSettings.FilePath;
        if (ServiceSettings.Current.IsUnreadable)
        {
            Hint.SetTextByKey("UICloudSettingsUnreadable");
        }

        Refresh();

        var cloud = Cloud;
        // Plain assignment drops earlier handlers, so Login may add its own only afterwards. The
        // hooks stand before TryDownLoad, so that even an answer within that call redraws the
        // texts.
        cloud.AfterLogin = RefreshLoginState;
        cloud.AfterTryDownLoad = RefreshText;
        cloud.OnUploadSuccess = () => EndUpload("UITipUpSuccess");
        cloud.OnUploadFail = () => EndUpload("UITipUpFail");
        // The manager would otherwise go on calling a panel that has ended.
        AtEnd(() => cloud.AfterLogin = cloud.AfterTryDownLoad = cloud.OnUploadSuccess = cloud.OnUploadFail = null);
        if (isLogin)
        {
            cloud.TryDownLoad();
        }
    }

    /// <summary>
    /// Hands the condition back and shows the tip only when it fails. Joined by &amp;&amp;, checks
    /// stop at the first failure: logged out and without a backup, AskDownload shows only
    /// UITipPleaseLogin.
    /// </summary>
    private static bool Check(bool isSo, string tipKey)
    {
        if (!isSo)
        {
            Windows.ShowTipByKey(tipKey);
        }

        return isSo;
    }

    private static bool CheckReachable() => Check(Cloud.Service.IsReachable, "UIADF");

    private static void Ask(string titleKey, Action yes) => Windows.showPopupWindow<UITwoButtonTipWndProOutside>()?.showMessage(
        Texts.GetString(titleKey),
        "",
        Texts.GetString("UIConfirm"),
        Texts.GetString("UINo"),
        () =>
        {
            // Asked at the yes, since the service may have gone while the question stood open.
            if (CheckReachable())
            {
                yes();
            }
        },
        null);

    private void Refresh()
    {
        RefreshLoginState();
        RefreshText();
    }

    /// <summary>A service may log in and out on screens of its own.</summary>
    private void RefreshLoginStateAssist()
    {
        Debug.Log("check service login state");
        if (Cloud.IsLogin() != isLogin)
        {
            Refresh();
        }
    }

    private void AskUpload()
    {
        if (!isWait && Check(isLogin, "UITipPleaseLogin"))
        {
            Ask(CloudStoreManager.Instance.HasCloudData() ? "UICloudReplaceSave_des" : "UICloudUpSave_des", () =>
            {
                // Must come before Upload, which can fail before it returns, as FolderCloudService
                // does on a file it cannot read. Raised afterwards, the flag would outlast
                // EndUpload and keep the panel from closing.
                isWait = true;
                Windows.showTipsWindow<UIWait>()?.Register();
                Cloud.Upload();
            });
        }
    }

    private void EndUpload(string tipKey)
    {
        isWait = false;
        EventCenter.instance.Raise(new UIEventCloseWaitingPop());
        Windows.ShowTipByKey(tipKey);
        Refresh();
    }

    private void AskDownload()
    {
        if (!isWait && Check(isLogin, "UITipPleaseLogin") && Check(CloudStoreManager.Instance.HasCloudData(), "UITipDownLoadFail"))
        {
            Ask("UICloudDownSave_des", static () =>
            {
                // A slow folder must not end the program in the middle of a tale that was begun meanwhile.
                Windows.showTipsWindow<UIWait>()?.Register();
                Cloud.DownLoad();
            });
        }
    }

    private void Login()
    {
        if (!CheckReachable())
        {
            return;
        }

        if (Cloud.IsHardCore())
        {
            Cloud.Login("", "");
        }
        else if (Windows.showPopupWindow<UILoginByPhoneNum>() is { } login)
        {
            // Joins RefreshLoginState, which runs first. The window's end has to take Close off
            // again, or the next login would close a window that is gone. If the panel has ended
            // before, AfterLogin is null and the removal does nothing.
            Cloud.AfterLogin += login.Close;
            login.windowCloseListener += () =>
            {
                Cloud.AfterLogin -= login.Close;
                Refresh();
            };
        }
    }

    private void Logout()
    {
        Cloud.LoginOut();
        // None of the hooked callbacks is for a logout, so the panel redraws itself.
        Refresh();
    }
}
