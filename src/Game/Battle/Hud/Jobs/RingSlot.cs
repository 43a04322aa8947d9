namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.SpritesUtils;

/// <summary>One arc of the alchemist's ring, with the vessel of the element that fills it.</summary>
public sealed class RingSlot : Component, IInterfaceElement
{
    private const float animTimeConfig = 0.4f;
    private const float VesselRadius = 55;

    private Tween? pouring;
    private float share;

    public Image CircleMiddle { get; set; } = null!;

    public Image CircleUp { get; set; } = null!;

    public Image Vessel { get; set; } = null!;

    /// <summary>The picture of the element in it; none while it is empty.</summary>
    public string? Held { get; private set; }

    /// <summary>Both in degrees, clockwise from the ring's foot.</summary>
    public void Place(float from, float arc)
    {
        float middle = float.DegreesToRadians(from + (arc / 2));
        Vessel.Object.Rect!.AnchoredPosition = new Vector2(MathF.Sin(middle), MathF.Cos(middle)) * -VesselRadius;
        CircleMiddle.Object.LocalAngles = CircleUp.Object.LocalAngles = new Vector3(0, 0, -from);
        if (share != arc / 360)
        {
            pouring?.Stop();
            CircleMiddle.Fill = share = arc / 360;
            CircleUp.Fill = Held is null ? 0 : share;
        }
    }

    public void Empty()
    {
        pouring?.Stop();
        (Held, CircleUp.Fill) = (null, 0);
        Vessel.Sprite = SpritesLoader.Instance.GetSprite("JobFeature", "shiji-kong");
    }

    /// <summary>Tells whether it was empty: then it fills when its turn has come, else it only changes its colour.</summary>
    public bool Pour(string picture, string colour, int turn, Action? whenFull)
    {
        bool wasEmpty = Held is null;
        Held = picture;
        CircleUp.Color = Styles.Current.Colour(colour);
        Vessel.Sprite = SpritesLoader.Instance.GetSprite("JobFeature", picture);
        if (wasEmpty)
        {
            pouring = CircleUp.FillTo(share, animTimeConfig).SetDelay(turn * animTimeConfig)
                .OnStart(static () => AudioManager.Shot("Pour")).OnComplete(() => whenFull?.Invoke());
            Vessel.Object.PopUp(delay: turn * animTimeConfig);
        }

        return wasEmpty;
    }
}
