namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The light behind a skill that can be paid and would do something. It goes out while the button is held.</summary>
public sealed class ButtonSpecialDemand : Component, IInterfaceElement, IPointerDown, IPointerUp
{
    public SceneObject OutLineBack { get; set; } = null!;

    public SkillItem_Use config { get; set; } = null!;

    public void OnPointerDown(PointerEvent pointer) => OutLineBack.SetActive(false);

    public void OnPointerUp(PointerEvent pointer) => Refresh();

    public void Refresh() => OutLineBack.SetActive(config.IsPromising);
}
