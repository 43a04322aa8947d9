/*
 * Logs in by phone in two steps, both through AndroidCloudServiceManager: GetSignCode requests a
 * code for the number, Login sends number and code together. The window does not close itself on
 * success; UICloudPanel ties its Close to AfterLogin.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>The login of a cloud service that knows its users by their phones. Neither number nor code is logged.</summary>
[TemplatePath("PopWindow/UILoginByPhoneNum")]
public sealed class UILoginByPhoneNum : PopupWindow
{
    private const int SecondsBetweenCodes = 60;

    private bool canGetSignCode = true;

    public UILoginByPhoneNum() => isOpaque = false;

    public TextInput InputPhoneNum { get; set; } = null!;

    public TextInput InputSignCode { get; set; } = null!;

    public LocalizedText TextBtnGetSignCode { get; set; } = null!;

    public void GetSignCode()
    {
        if (canGetSignCode)
        {
            AndroidCloudServiceManager.Instance.GetSecurityCode(InputPhoneNum.Text);
            // Starts without waiting for word that the code was sent.
            StartRoutine(RefreshTextGetSignCode());
        }
    }

    public void Login() => AndroidCloudServiceManager.Instance.Login(InputPhoneNum.Text, InputSignCode.Text);

    private IEnumerator<Wait> RefreshTextGetSignCode()
    {
        canGetSignCode = false;
        // Zero is shown too, so 60 down to 0 makes 61 waits of a second before the button works
        // again.
        for (int left = SecondsBetweenCodes; left >= 0; left--)
        {
            TextBtnGetSignCode.SetTextByKey("UILoginReGetSecurityCode", left);
            yield return Wait.Seconds(1);
        }

        TextBtnGetSignCode.SetTextByKey("UILoginSecurity");
        canGetSignCode = true;
    }
}
