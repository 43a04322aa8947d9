namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;

/// <summary>Lets a life bar rise above a lifted card that would hide its number, and sink back afterwards.</summary>
public sealed class AboveLiftedCard : Component, IInterfaceElement, IFrameHook
{
    /// <summary>From its middle to where a card may come, sideways and from below.</summary>
    private static readonly Vector2 Clearance = new(80, 32);

    private float rise;

    public void OnFrame()
    {
        float wanted = WantedRise();
        if (rise != wanted)
        {
            rise = MathF.Abs(wanted - rise) < 0.5f ? wanted : float.Lerp(rise, wanted, 1 - MathF.Exp(-Time.Delta * 22));
            Object.GetOrAddRect().AnchoredPosition = new Vector2(0, rise);
        }
    }

    // The fighter's plate and the cards both count from the middle of the screen.
    private float WantedRise()
    {
        if (BattleViewManager_Cards.Instance?.CardInput.LiftedPlace is not { } card)
        {
            return 0;
        }

        var home = Object.Parent!.GetOrAddRect().AnchoredPosition;
        var reach = (card.Size / 2) + Clearance;
        return MathF.Abs(card.Position.X - home.X) < reach.X ? MathF.Max(0, card.Position.Y + reach.Y - home.Y) : 0;
    }
}
