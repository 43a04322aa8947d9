namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.SpritesUtils;

/// <summary>One arc of the alchemist's ring, with the vessel of the element that fills it.</summary>
public sealed class RingSlot : Component, IInterfaceElement
{
    private const float PourSeconds = 0.2f;
    private const float VesselRadius = 55;

    private Tween? pouring;
    private float share;

    public Image Bed { get; set; } = null!;

    public Image Liquid { get; set; } = null!;

    public Image Vessel { get; set; } = null!;

    /// <summary>The picture of the element in it; none while it is empty.</summary>
    public string? Held { get; private set; }

    /// <summary>Both in degrees, clockwise from the ring's foot.</summary>
    public void Place(float from, float arc)
    {
        float middle = float.DegreesToRadians(from + (arc / 2));
        Vessel.Object.Rect!.AnchoredPosition = new Vector2(MathF.Sin(middle), MathF.Cos(middle)) * -VesselRadius;
        Bed.Object.LocalAngles = Liquid.Object.LocalAngles = new Vector3(0, 0, -from);
        if (share != arc / 360)
        {
            pouring?.Stop();
            Bed.Fill = share = arc / 360;
            Liquid.Fill = Held is null ? 0 : share;
        }
    }

    public void Empty()
    {
        pouring?.Stop();
        (Held, Liquid.Fill) = (null, 0);
        Vessel.Sprite = SpritesLoader.Instance.GetSprite("JobFeature", "shiji-kong");
    }

    /// <summary>Tells whether it was empty: then it fills when its turn has come, else it only changes its colour.</summary>
    public bool Pour(string picture, string colour, int turn)
    {
        bool wasEmpty = Held is null;
        Held = picture;
        Liquid.Color = Styles.Current.Colour(colour);
        Vessel.Sprite = SpritesLoader.Instance.GetSprite("JobFeature", picture);
        if (wasEmpty)
        {
            pouring = Liquid.FillTo(share, PourSeconds).SetDelay(turn * PourSeconds);
            Vessel.Object.PopUp(delay: turn * PourSeconds);
        }

        return wasEmpty;
    }
}
