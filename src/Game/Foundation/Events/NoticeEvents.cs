namespace Dusmere.Game;

using System;

/// <summary>The tip that opens the player's turn has been shown; the first lessons go on.</summary>
public sealed class PlayerTurnTipOver : BaseEvent;

/// <summary>The main menu has closed: the campsite may point out the road.</summary>
public sealed class RoadTipEvent : BaseEvent;

/// <summary>A difficulty was chosen: the skins go away.</summary>
public sealed class EvtCloseSkin : BaseEvent;

/// <summary>Shows or hides the button that buys the chosen skin; the click tells whether it was bought.</summary>
public sealed class EvtRefreshBuySkinBtn(bool isShow, int price, Func<bool>? onClick) : BaseEvent
{
    public bool isShow { get; } = isShow;

    public int price { get; } = price;

    public Func<bool>? onClick { get; } = onClick;
}

/// <summary>Shows or hides the explanation of a buff.</summary>
public sealed class BuffDescEvent(bool isActive, string title, string info) : BaseEvent
{
    public bool isActive { get; } = isActive;

    public string title { get; } = title;

    public string info { get; } = info;
}
