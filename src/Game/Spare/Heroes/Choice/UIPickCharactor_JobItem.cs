/*
 * Holds the parts of one entry. JobPickList sets name, icon and click when it builds the entry,
 * then calls UpdateView at each refresh; lock and outline are independent.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>One job in a <see cref="JobPickList"/>.</summary>
public sealed class UIPickCharactor_JobItem : Component, IInterfaceElement
{
    public Button Button { get; set; } = null!;

    public Image Icon { get; set; } = null!;

    public Label NameText { get; set; } = null!;

    public Image Lock { get; set; } = null!;

    public Image Outline { get; set; } = null!;

    public void UpdateView(bool aIsLocked, bool aIsSelected) => (Lock.Enabled, Outline.Enabled) = (aIsLocked, aIsSelected);
}
