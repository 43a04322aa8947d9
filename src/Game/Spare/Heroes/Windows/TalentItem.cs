/*
 * Turns a rune id into a picture, a mount and a lit or grey look. Show looks the rune up and
 * stores it with its owned state, from which ExcuteLightOrDark then draws; UISkillTree reads
 * Config when the item is clicked.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>One rune of a skill tree, grey unless the hero wears it.</summary>
public sealed class TalentItem : Component, IInterfaceElement
{
    public Image Icon { get; set; } = null!;

    public Image Mount { get; set; } = null!;

    public SceneObject ChoseOutlight { get; set; } = null!;

    public Button Btn { get; set; } = null!;

    public Rune? Config { get; private set; }

    /// <summary>
    /// Taken when Show runs, so a rune gained later stays grey until the next Show.
    /// </summary>
    public bool IsUnlcok { get; private set; }

    public void Show(int id)
    {
        // The mark goes out even for an unknown id, which otherwise leaves the former rune and
        // picture in place.
        ChoseOutlight.SetActive(false);
        if (ConfigureManager.Instance.GetRune(id) is { } rune)
        {
            (Config, IsUnlcok) = (rune, rune.IsHave());
            Icon.Sprite = rune.GetSprite();
            ExcuteLightOrDark();
        }
    }

    private void ExcuteLightOrDark()
    {
        // Null takes off the lock material that an earlier Show may have set.
        Icon.Material = IsUnlcok ? null : MatExtern.GetLockMat();
        Mount.ShowMount(IsUnlcok ? Config : null);
    }
}
