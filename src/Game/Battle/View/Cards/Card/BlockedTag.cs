namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>
/// The small shield beside a card's damage. That number is only what gets through, and this one is the rest: without it
/// a 0 would stand unexplained on a card that says 5.
/// </summary>
public sealed class BlockedTag : Component, IInterfaceElement
{
    public LocalizedText Text { get; set; } = null!;

    public void Show(int blocked)
    {
        Object.SetActive(blocked > 0);
        if (blocked > 0)
        {
            Text.SetTextByKey("CardBlocked", blocked);
        }
    }
}
