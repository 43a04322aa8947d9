/*
 * Shows a shared description box while the pointer is held down on this element. Pressing opens
 * the box and fills it from the three keys; releasing or leaving closes it.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Explains a thing as long as it is pressed.</summary>
public sealed class TipMouseEvent : Component, IInterfaceElement, IPointerDown, IPointerUp, IPointerExit
{
    /// <summary>Holds the texts "txt_title", "txt_des" and "txt_ways2get".</summary>
    public SceneObject? tipContainer { get; set; }

    public string titleKey { get; set; } = "";

    public string desKey { get; set; } = "";

    public string way2GetKey { get; set; } = "";

    public void OnPointerDown(PointerEvent pointer)
    {
        // The owner may leave the container unset; a press then does nothing.
        if (tipContainer is null)
        {
            return;
        }

        tipContainer.SetActive(true);
        Write("txt_title", titleKey);
        Write("txt_des", desKey);
        Write("txt_ways2get", way2GetKey);
    }

    public void OnPointerUp(PointerEvent pointer) => CloseDescription();

    public void OnPointerExit(PointerEvent pointer) => CloseDescription();

    public void CloseDescription() => tipContainer?.SetActive(false);

    /// <summary>
    /// Relies on the null check in OnPointerDown, its only caller. A text missing from the
    /// container is skipped.
    /// </summary>
    private void Write(string child, string key) => UIExtern.FindComponentByName<LocalizedText>(tipContainer!, child)?.SetTextByKey(key);
}
