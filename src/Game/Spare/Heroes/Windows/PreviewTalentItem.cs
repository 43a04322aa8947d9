namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A rune in a row: its picture, its name and what it does.</summary>
public sealed class PreviewTalentItem : Component, IInterfaceElement
{
    public Image Icon { get; set; } = null!;

    public Label NameTxt { get; set; } = null!;

    public Label DescTxt { get; set; } = null!;

    public void ShowItem(Rune rune)
    {
        Icon.Sprite = rune.GetSprite() ?? Icon.Sprite;
        NameTxt.Text = rune.GetName();
        DescTxt.Text = rune.GetDoc();
    }
}
