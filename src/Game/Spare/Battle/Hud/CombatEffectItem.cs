namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A buff with the turns for which it still lasts. One without a row or a picture hides.</summary>
public sealed class CombatEffectItem : Component, IInterfaceElement
{
    public Image Icon { get; set; } = null!;

    public Label ResiduetTurn { get; set; } = null!;

    public void SetInfo(int buffId, int residueTurnNum)
    {
        Icon.Sprite = ConfigureManager.Instance.Getbuff(buffId) is { } row ? SpriteSets.Current.Find("CardBuffIcons", row.buffIcon) : null;
        ResiduetTurn.Text = $"{residueTurnNum}";
        Object.SetActive(Icon.Sprite is not null);
    }
}
