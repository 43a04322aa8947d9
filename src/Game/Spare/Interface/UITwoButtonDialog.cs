/*
 * Asks a question and ties each of its two answers to a callback, leaving the binding of buttons
 * and the handling of the back key to ConfirmBox.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>A plain question with two answers.</summary>
[TemplatePath("base/UITwoButtonDialog")]
public sealed class UITwoButtonDialog : Dialog
{
    public Label text { get; set; } = null!;

    public Button yesButton { get; set; } = null!;

    public Label txt_yes { get; set; } = null!;

    public Button noButton { get; set; } = null!;

    public Label txt_no { get; set; } = null!;

    /// <summary>
    /// Null captions become empty texts; the question and the callbacks are handed to ConfirmBox as
    /// they come, null included.
    /// </summary>
    public void showMessage(string? tipsText, string? yesText, string? noText, Action? yesCallBack, Action? noCallback)
    {
        ConfirmBox.Show(text, tipsText);
        txt_yes.Text = yesText ?? "";
        txt_no.Text = noText ?? "";
        ConfirmBox.Bind(this, yesButton, yesCallBack);
        ConfirmBox.Bind(this, noButton, noCallback);
    }

    public override bool OnBackKey() => ConfirmBox.AnswerBackKey(this, noButton, yesButton);
}
