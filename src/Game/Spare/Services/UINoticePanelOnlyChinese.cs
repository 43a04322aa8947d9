namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>A longer notice with one or two answers, in simplified type whatever the language.</summary>
[TemplatePath("PopWindow/UINoticePanelOnlyChinese")]
public sealed class UINoticePanelOnlyChinese : PopupWindow
{
    public UINoticePanelOnlyChinese() => isOpaque = false;

    public LocalizedText TextTitle { get; set; } = null!;

    public LocalizedText TextDesc { get; set; } = null!;

    public Label TextBtnLeft { get; set; } = null!;

    public Label TextBtnRight { get; set; } = null!;

    public Button BtnLeft { get; set; } = null!;

    public Button BtnRight { get; set; } = null!;

    public void SetInfo(
        string title, string desc, string strBtnLeft, string strBtnRight, bool isOnlyOneButton,
        Action? onClickLeftBtn, Action? onClickRightBtn)
    {
        TextTitle.CloseFontChange();
        TextDesc.CloseFontChange();
        TextTitle.Text = title;
        TextDesc.Text = desc;
        ConfirmBox.ShowCaptions(TextBtnLeft, BtnLeft, strBtnLeft, TextBtnRight, BtnRight, isOnlyOneButton ? null : strBtnRight);
        ConfirmBox.Bind(this, BtnLeft, onClickLeftBtn);
        ConfirmBox.Bind(this, BtnRight, onClickRightBtn);
    }
}
