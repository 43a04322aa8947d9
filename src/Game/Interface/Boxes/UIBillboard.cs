/*
 * Shows a title and a text until its button closes it. SetInfo only writes the two labels, so
 * calling it again replaces both texts.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A notice board: a title and a longer text.</summary>
[TemplatePath("PopWindow/UIBillboard")]
public sealed class UIBillboard : PopupWindow
{
    public UIBillboard() => isOpaque = false;

    public Label Title { get; set; } = null!;

    public Label Content { get; set; } = null!;

    public Button BtnClose { get; set; } = null!;

    public void SetInfo(string titleStr, string contentStr)
    {
        Title.Text = titleStr;
        Content.Text = contentStr;
    }

    protected override void OnStarted() => BtnClose.Click.Add(Close);
}
