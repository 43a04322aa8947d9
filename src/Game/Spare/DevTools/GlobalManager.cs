/*
 * Choose sets the type's text and recolours the frame from it, while OnFrame watches the mouse for
 * the menu. They meet in currentDropDown: choosing an attack puts the menu there, and OnFrame
 * opens and hides whatever it holds.
 */
namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>Colours a card's frame by the name of its type. An attack has a menu, which the right mouse button opens.</summary>
public sealed class GlobalManager : Component, IFrameHook
{
    /// <summary>
    /// The button's state in the frame before, which tells a fresh press from one that is still
    /// held.
    /// </summary>
    private bool wasSecondaryHeld;

    public Label _type { get; set; } = null!;

    public Image _outerPanel { get; set; } = null!;

    public SceneObject attackDropDown { get; set; } = null!;

    public SceneObject? currentDropDown { get; set; }

    public void Choose(string type)
    {
        _type.Text = type;
        ChangeOutlineWithCardType();
    }

    public void ChangeOutlineWithCardType()
    {
        currentDropDown = _type.Text == "Attack" ? attackDropDown : currentDropDown;
        // The text must match exactly; anything else gives a white frame.
        _outerPanel.Color = Color.Parse(_type.Text switch
        {
            "Attack" => "#FF0000",
            "Action" => "#00FF00",
            "Curse" => "#000000",
            "Prayer" => "#FFEB04",
            "Mana" => "#08C7FB",
            "Magic" => "#C15DC2",
            "Equipment" => "#AA6A46",
            "Counter" => "#E1AA57",
            _ => "#FFFFFF",
        });
    }

    public void OnFrame()
    {
        var input = Input.Current;
        // Opens once for each press. The menu needs a parent, because the pointer's position is
        // worked out on that parent.
        if (input.IsSecondaryHeld && !wasSecondaryHeld && currentDropDown is { Parent: { } sheet } menu)
        {
            menu.LocalPosition = new Vector3(input.Pointer.State.On(sheet), 0);
            menu.SetActive(true);
        }
        else if (input.Pointer.WentDown)
        {
            // Reached only when no menu was opened in this frame, so one press cannot both open
            // and hide it.
            currentDropDown?.SetActive(false);
        }

        // Has to come after the tests above: set earlier, it would equal the present state and no
        // press would be noticed.
        wasSecondaryHeld = input.IsSecondaryHeld;
    }
}
