namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>A box that tells something and is confirmed.</summary>
[TemplatePath("base/UIPopupOneButtonDialog")]
public class UIOneButtonTipWndPro : Dialog
{
    public Label tipsText { get; set; } = null!;

    public Label buttonText { get; set; } = null!;

    public Button button { get; set; } = null!;

    public Label titleText { get; set; } = null!;

    /// <summary>Whether a click beside the box closes it, without an answer.</summary>
    public bool isClickOutterClose { get; set; } = true;

    public void ShowMessage(string? title, string? content, string? buttonStr, Action? onClick)
    {
        ConfirmBox.Show(titleText, title);
        ConfirmBox.Show(tipsText, content);
        buttonText.Text = buttonStr ?? "";
        ConfirmBox.Bind(this, button, onClick);
    }

    public void OnOutSideClick()
    {
        if (isClickOutterClose)
        {
            Close();
        }
    }

    /// <summary>The key answers like the button: whoever waits for the answer must not wait for ever.</summary>
    public override bool OnBackKey() => ConfirmBox.AnswerBackKey(this, null, button);
}

/// <summary>The same without a title; errors are shown in it.</summary>
[TemplatePath("base/UIPopupOneButtonDialogPro")]
public sealed partial class UIPopupOneButtonDialog : UIOneButtonTipWndPro
{
    public void ShowMessage(string? tips, string? caption, Action? callback) => ShowMessage(titleText.Text, tips, caption, callback);
}
