namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A full-screen window with an optional bar at the top; the back key closes it.</summary>
public abstract class PopupWindow : Window
{
    public UIWindowTopBar? titleBar { get; set; }

    public WindowTopBar topBarType { get; set; }

    /// <summary>Language key of the title.</summary>
    public string titleKey { get; set; } = "";

    public bool isOpaque { get; set; } = true;

    public bool CanCloseByBackKey { get; set; } = true;

    public override bool IsOverlayMainUI() => false;

    public override bool IsOpaque() => isOpaque;

    public virtual WindowTopBar GetWindowTopBarType() => topBarType;

    public virtual string GetTitle() => LocalizationManager.Instance.GetString(titleKey);

    /// <summary>Writes the title of a bar that has one.</summary>
    public void SetTitle(string title)
    {
        if (titleBar.OrNone() is UIWindowTopBarTitle { text: { } label })
        {
            label.Text = title;
        }
    }

    public override bool OnBackKey()
    {
        if (!CanCloseByBackKey)
        {
            return false;
        }

        Close();
        return true;
    }
}
