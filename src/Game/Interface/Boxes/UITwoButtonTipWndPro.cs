namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>The question box within a run: title and message apart.</summary>
[TemplatePath("base/UITwoButtonDialogPro")]
public class UITwoButtonTipWndPro : PopupWindow
{
    public UITwoButtonTipWndPro() => isOpaque = false;

    public Label title { get; set; } = null!;

    public Label content { get; set; } = null!;

    public Label txt_yes { get; set; } = null!;

    public Label txt_no { get; set; } = null!;

    public Button btn_OK { get; set; } = null!;

    public Button btn_No { get; set; } = null!;

    public override bool IsOverlayMainUI() => true;

    /// <summary>An absent caption (not an empty one) hides its button.</summary>
    public void showMessage(string? strTitle, string? tipsText, string? yesText, string? noText, Action? yesCallBack, Action? noCallback)
    {
        ConfirmBox.Show(title, strTitle);
        ConfirmBox.Show(content, tipsText);
        ConfirmBox.Bind(this, btn_OK, yesCallBack);
        ConfirmBox.Bind(this, btn_No, noCallback);
        ConfirmBox.ShowCaptions(txt_yes, btn_OK, yesText, txt_no, btn_No, noText);
    }

    public override bool OnBackKey() => CanCloseByBackKey && ConfirmBox.AnswerBackKey(this, btn_No, btn_OK);
}

/// <summary>The same without a sheet behind the texts.</summary>
[TemplatePath("base/UITwoButtonTipWndProTransparent")]
public sealed class UITwoButtonTipWndProTransparent : UITwoButtonTipWndPro
{
}

/// <summary>The newer form, which can write title and message into one text.</summary>
[TemplatePath("base/UITwoButtonDialogProNew")]
public class UITwoButtonInsideNew : UITwoButtonTipWndPro
{
    /// <summary>Title and message on two lines of the title; the other text stays as it is.</summary>
    public void SetInfo(string? strTitle, string? tipsText, string? yesText, string? noText, Action? yesCallBack, Action? noCallback) =>
        showMessage(ConfirmBox.Join(strTitle, tipsText), content.Text, yesText, noText, yesCallBack, noCallback);

    /// <summary>Title and message in texts of their own.</summary>
    public void SetInfo2(string? strTitle, string? tipsText, string? yesText, string? noText, Action? yesCallBack, Action? noCallback) =>
        showMessage(strTitle, tipsText, yesText, noText, yesCallBack, noCallback);
}

/// <summary>Asks about a payment in gold and shows how much the hero has.</summary>
[TemplatePath("base/UITwoButtonDialogProInsideWithShowGold")]
public sealed class UITwoButtonInsideWithGold : UITwoButtonInsideNew
{
    public Label GoldNumText { get; set; } = null!;

    protected override void OnStarted() => GoldNumText.Text = $"{PlayerData.Instance.heroData?.coin ?? 0}";
}

/// <summary>Asks about a payment in meteors and shows how many there are.</summary>
[TemplatePath("base/UITwoButtonDialogProInsideWithShowMeteor")]
public sealed class UITwoButtonDialogProOutsideWithShowMeteor : UITwoButtonInsideNew
{
}
