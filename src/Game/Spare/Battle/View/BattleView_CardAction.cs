namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Hangs a card's object elsewhere, without a flight and without a change of zone.</summary>
public static class BattleView_CardAction
{
    public static void Send(SceneObject card, SceneObject Parent) => card.SetParent(Parent);

    /// <summary>Brings it back among the cards of the table, and lays its owner's hand out anew.</summary>
    public static void SendToHandZone(BattleView_CardEvent cardEvt)
    {
        if (cardEvt.BasicZone?.Owner is { } side)
        {
            Send(cardEvt.Object, side.Table.Creator.Object);
            side._Hand.RefreshZone();
        }
    }
}
