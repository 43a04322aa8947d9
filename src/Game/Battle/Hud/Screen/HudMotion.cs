namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>The few movements that all props of the HUD share.</summary>
internal static class HudMotion
{
    private const string Moving = "hud";

    /// <summary>Shows it, rising from the page with a small overshoot.</summary>
    public static void PopUp(this SceneObject prop, float delay = 0)
    {
        prop.StopTweens(Moving);
        prop.SetActive(true);
        prop.LocalScale = new Vector3(0.01f);
        prop.ScaleTo(1, 0.3f).SetEase(Ease.OutBack).SetDelay(delay).SetId(Moving);
    }

    /// <summary>Lets it swell for an instant; one that moves already is left alone.</summary>
    public static void Jolt(this SceneObject prop, float strength = 0.3f)
    {
        if (!prop.IsTweening(Moving))
        {
            prop.PunchScale(strength, 0.4f, vibrato: 7).SetId(Moving);
        }
    }

    /// <summary>Shows or hides it; what was hidden pops up.</summary>
    public static void Reveal(this SceneObject prop, bool isShown)
    {
        if (!isShown)
        {
            prop.SetActive(false);
        }
        else if (!prop.ActiveSelf)
        {
            prop.PopUp();
        }
    }

    /// <summary>Writes a text, with a jolt when it replaces another.</summary>
    public static void Tell(this Label label, string text)
    {
        if (label.Text.Length > 0 && label.Text != text)
        {
            label.Object.Jolt();
        }

        label.Text = text;
    }

    /// <summary>
    /// Lays a sheet below a prop, above it where there is no room, or else at its side towards the middle; always wholly on the screen.
    /// They may lie on different canvases.
    /// </summary>
    public static void PlaceBeside(this SceneObject sheet, SceneObject prop)
    {
        const float Gap = 8;
        InterfaceLayout.Current.Settle();
        var canvas = prop.GetAbove<Canvas>()!.Root.Object;
        var from = prop.GetOrAddRect();
        var low = canvas.ToLocal(prop.ToWorld(new Vector3(from.Min, 0)));
        var high = canvas.ToLocal(prop.ToWorld(new Vector3(from.Max, 0)));
        var half = sheet.GetOrAddRect().Size / 2;
        var room = Vector2.Max(Vector2.Zero, (canvas.GetOrAddRect().Size / 2) - half - new Vector2(Gap));
        var middle = (low + high) / 2;
        var (below, above) = (low.Y - Gap - half.Y, high.Y + Gap + half.Y);
        var place = below >= -room.Y ? new Vector2(middle.X, below)
            : above <= room.Y ? new Vector2(middle.X, above)
            : new Vector2(middle.X < 0 ? high.X + Gap + half.X : low.X - Gap - half.X, middle.Y);
        sheet.GetOrAddRect().AnchoredPosition = Vector2.Clamp(place, -room, room);
    }
}
