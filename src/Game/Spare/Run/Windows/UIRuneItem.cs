namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A small tile with the picture of a rune or a medicine, which can be chosen.</summary>
public sealed class UIRuneItem : Component, IInterfaceElement
{
    public Image Mount { get; set; } = null!;

    public Image Icon { get; set; } = null!;

    public SceneObject Selection { get; set; } = null!;

    public Button Button { get; set; } = null!;

    /// <summary>Runes of the first type lie on yellow, all others on purple.</summary>
    public void ShowItem(Rune rune) => Show(rune.GetSprite(), Color.Parse(rune.type == 0 ? "D5D588" : "97408A"));

    public void ShowItem(Skill skill) => Show(skill.GetIcon(), Styles.Current.Colour("lantern"));

    private void Show(Sprite? icon, Color mount) => (Icon.Sprite, Mount.Color) = (icon, mount);
}
