namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A rune on its mount; only its shadow while it is locked. Its user says what is new or chosen.</summary>
public sealed class RuneBookItemView : Component, IInterfaceElement
{
    public Image Mount { get; set; } = null!;

    public Image ImgRune { get; set; } = null!;

    public Label TextName { get; set; } = null!;

    public Image ImgIsNew { get; set; } = null!;

    public Button ClickBtn { get; set; } = null!;

    public SceneObject Light { get; set; } = null!;

    public void ShowRune(Rune runeConfig, bool isUnlock)
    {
        TextName.Text = runeConfig.GetName();
        Mount.ShowMount(isUnlock ? runeConfig : null);
        ImgRune.ShowInBook(runeConfig.GetSprite(), isUnlock);
    }
}
