namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>One costume in the wardrobe.</summary>
public sealed partial class SkinItem : Component, IInterfaceElement
{
    public Image ImgSkin { get; set; } = null!;

    public LocalizedText TextName { get; set; } = null!;

    /// <summary>That it is worn or owned, or how it is won.</summary>
    public LocalizedText TextUnLock { get; set; } = null!;

    public SceneObject Lock { get; set; } = null!;

    /// <summary>Marks the one that the hero shows.</summary>
    public SceneObject Frame { get; set; } = null!;

    [NotAuthored]
    public Skin SkinConfig { get; set; } = null!;

    public void Refresh(bool isSelected, bool isWorn)
    {
        bool isOwned = SkinConfig.IsUnlock();
        ImgSkin.Sprite = RunIcons.Find("UISkin", SkinConfig.image);
        TextName.SetTextByKey(SkinConfig.name);
        TextUnLock.SetTextByKey(isWorn ? "UISkinWorn" : isOwned ? "UIReplace" : SkinConfig.condition_desc);
        Lock.SetActive(!isOwned);
        Frame.SetActive(isSelected);
    }
}
