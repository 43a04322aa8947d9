namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A shop's sign, which speaks while the pointer is over it.</summary>
public sealed class Build_Shop : Component, IInterfaceElement, IPointerEnter, IPointerExit
{
    public Label Info { get; set; } = null!;

    public void OnPointerEnter(PointerEvent pointer) => Info.Object.SetActive(true);

    public void OnPointerExit(PointerEvent pointer) => Info.Object.SetActive(false);

    protected override void OnStarted() => Info.Text = "this is your shop,show your peny!";
}
