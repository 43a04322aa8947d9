namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>What is new in this version. It can be confirmed once the first tab has been read to its end.</summary>
[TemplatePath("PopWindow/UINoticePanelNew")]
public sealed class UINoticePanel : PopupWindow, IFrameHook
{
    private bool canClick;

    public UINoticePanel() => isOpaque = false;

    public TabbedText Tabs { get; set; } = null!;

    /// <summary>The confirm button's face, and what that becomes when the button answers.</summary>
    public Image BtnBg { get; set; } = null!;

    public Sprite BtnImageYes { get; set; } = null!;

    public void OnFrame()
    {
        if (!canClick && Tabs is { Index: 0, IsAtEnd: true })
        {
            canClick = true;
            BtnBg.Sprite = BtnImageYes;
        }
    }

    public void Confirm()
    {
        if (!canClick)
        {
            PopupWindowManager.Instance.ShowTipByKey("TipPleaseReadAllNotice");
            return;
        }

        Close();
        VersionNotice.TakeReward();
    }

    protected override void OnStarted()
    {
        // A server's text is shown as it is, never read as markup.
        Tabs.Desc.Layout.IsRich = false;
        Tabs.Show(VersionNotice.GetTexts());
    }
}
