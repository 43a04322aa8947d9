namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>One card on the table: its data, its look, its movement, and the one zone that it belongs to.</summary>
public sealed partial class BattleView_CardEvent : Component, IInterfaceElement
{
    /// <summary>The player has a card in his hand: what else answers the pointer keeps still.</summary>
    public static bool IsInDragging => BattleViewManager_Cards.Instance?.CardInput.DragCardEvt is not null;

    /// <summary>Something lies over the battle, and keeps the player from his cards.</summary>
    public static bool IsHasUIOpera
    {
        get => BattleViewManager_Cards.Instance?.CardInput.IsCovered == true;
        set => BattleViewManager_Cards.Instance?.CardInput.IsCovered = value;
    }

    public BattleView_Card CardView { get; set; } = null!;

    public CardTransform CardTransform { get; set; } = null!;

    public BattleData_Card CardData { get; internal set; } = null!;

    /// <summary>None for a new card that hasn't been sent anywhere yet.</summary>
    public BattleView_BasicZone? BasicZone { get; internal set; }

    public CardLocation Location => BasicZone?.Location ?? CardLocation.CreateZone;

    /// <summary>Its place in the drawing order, as its zone gives it: higher ones lie in front.</summary>
    public int Layer { get; internal set; }

    /// <summary>Shown large or dragged: in front of all others.</summary>
    public bool IsSelectedInDetail { get; internal set; }

    /// <summary>It lies in the row of a choice, though it still belongs to its zone.</summary>
    public bool IsOffered { get; internal set; }

    /// <summary>Chosen in a choice.</summary>
    public bool Selected { get; internal set; }

    public bool IsInPlayerHand => BasicZone is { Location: CardLocation.Hand, IsPlayer: true };

    /// <summary>Plays it without the pointer, for automatic players; the answer tells whether the battle took it.</summary>
    public void TestPlay(Action<bool> onPlay) => onPlay(BattleViewManager_Cards.Instance?.PlayCard(CardData) == true);
}
