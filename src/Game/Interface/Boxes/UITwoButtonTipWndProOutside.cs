namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>The question box outside of battles: title and message in one text.</summary>
[TemplatePath("PopWindow/UITwoButtonDialogProOutsideNew")]
public sealed class UITwoButtonTipWndProOutside : Dialog
{
    public Label content { get; set; } = null!;

    public Label txt_yes { get; set; } = null!;

    public Label txt_no { get; set; } = null!;

    public Button btn_OK { get; set; } = null!;

    public Button btn_No { get; set; } = null!;

    /// <summary>An absent caption (not an empty one) hides its button.</summary>
    public void showMessage(string? strTitle, string? tipsText, string? yesText, string? noText, Action? yesCallBack, Action? noCallback)
    {
        ConfirmBox.Show(content, ConfirmBox.Join(strTitle, tipsText));
        ConfirmBox.Bind(this, btn_OK, yesCallBack);
        ConfirmBox.Bind(this, btn_No, noCallback);
        ConfirmBox.ShowCaptions(txt_yes, btn_OK, yesText, txt_no, btn_No, noText);
    }

    public override bool OnBackKey() => ConfirmBox.AnswerBackKey(this, btn_No, btn_OK);
}
