namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A rune among many: its picture and name, and a light when it is the chosen one.</summary>
public sealed partial class ChoseItem : Component, IInterfaceElement
{
    public Image Mount { get; set; } = null!;

    public Image Icon { get; set; } = null!;

    public Label TextName { get; set; } = null!;

    public Button Btn { get; set; } = null!;

    public SceneObject ChoseOutlight { get; set; } = null!;

    public void ShowRune(ProtoConfig.Rune rune)
    {
        Mount.ShowMount(rune);
        (Icon.Sprite, TextName.Text) = (rune.GetSprite(), rune.GetName());
    }
}
