namespace Dusmere.Game;

using System;
using Dusmere.Engine;

// Who is logged in is the service's own knowledge; the game keeps only the name to show.
public sealed partial class AndroidCloudServiceManager
{
    private const int CodesADay = 5;

    /// <summary>Runs after a login, before the backup is looked for.</summary>
    public Action? AfterLogin { get; set; }

    /// <summary>The phone number, or the id that the service's own login gave.</summary>
    public string UserId => IsHardCore() ? Service.UserId : Preferences.Current.GetString(PrefKeyCenter.KeyUserIdOrPhoneNum);

    public bool IsHardCore() => Service.IsHardCore;

    public bool IsLogin() => Service.IsLogin;

    public string GetUserAccountId() => TextForm.Fill(LocalizationManager.Instance.GetString("UIID"), UserId);

    /// <summary>The service decides how many codes it sends; the day's count only chooses the words of a refusal.</summary>
    public void GetSecurityCode(string account) => Service.QuerySmsCode(account, static wasSent =>
    {
        int count = Preferences.Current.GetInt(PrefKeyCenter.KeyDayGetSignCodeNum);
        var (tip, log) = wasSent ? (new UIEventShowTip("UITipGetSecurityCodeSuccess"), "验证码获取成功")
            : count >= CodesADay ? (new UIEventShowTip("UITipGetSecurityCodeNumMax"), "验证码获取次数达到上限")
            : (new UIEventShowTip("UITipGetSecurityCodeFail"), "验证码获取失败");
        EventCenter.instance.Raise(tip);
        Debug.Log(log);
        Preferences.Current.SetInt(PrefKeyCenter.KeyDayGetSignCodeNum, count + wasSent.ToInt());
    });

    public void Login(string account, string sign)
    {
        if (IsHardCore())
        {
            Service.HardcoreLogin(answers.OnLoginSuccess, answers.OnLoginFailed);
        }
        else
        {
            Service.CheckSmsCode(account, sign, () => answers.OnLoginSuccess(account), answers.OnLoginFailed);
        }
    }

    public void LoginOut()
    {
        Service.Logout();
        Preferences.Current.SetString(PrefKeyCenter.KeyUserIdOrPhoneNum, "");
    }
}
