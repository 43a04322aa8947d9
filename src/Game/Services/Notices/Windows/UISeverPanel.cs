namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Where the game's makers can be reached; each address is copied with a click.</summary>
[TemplatePath("PopWindow/UISeverPanel")]
public sealed class UISeverPanel : PopupWindow
{
    public UISeverPanel() => isOpaque = false;

    public Button BtnCopyBlog { get; set; } = null!;

    public Button BtnCopyForum { get; set; } = null!;

    public Button BtnCopyGroup { get; set; } = null!;

    protected override void OnStarted()
    {
        var contacts = ConfigureManager.Instance.defaultConfig;
        Offer(BtnCopyBlog, contacts.ContactBlog);
        Offer(BtnCopyForum, contacts.ContactForum);
        Offer(BtnCopyGroup, contacts.ContactGroup);
    }

    private static void Offer(Button button, string? contact)
    {
        button.Object.Parent!.Need<Label>("Address").Text = string.IsNullOrEmpty(contact)
            ? LocalizationManager.Instance.GetString("UIContactNone")
            : contact;
        button.Object.SetActive(!string.IsNullOrEmpty(contact));
        button.Click.Add(() =>
        {
            CopyBoard.Instance.ToClipBoard(contact ?? "");
            PopupWindowManager.Instance.ShowTipByKey("UIcoversuccess");
        });
    }
}
