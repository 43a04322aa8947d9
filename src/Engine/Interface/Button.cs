namespace Dusmere.Engine;

/// <summary>Something to press.</summary>
public class Button : Control, IPointerClick
{
    /// <summary>The listeners; the whole list can be taken off, kept and put back.</summary>
    public EventList Click { get; set; } = new();

    public void OnPointerClick(PointerEvent pointer)
    {
        if (IsUsable)
        {
            Click.Invoke();
        }
    }
}
