namespace Dusmere.Game;

/// <summary>A pile: its cards shrink into it and aren't drawn any more. The HUD shows the pile itself and its count.</summary>
public abstract class BattleView_PileZone : BattleView_BasicZone
{
    protected override int SortingOrderStart => 0;

    protected override void RefreshZoneAfterSend(BattleView_CardEvent card, CardPose rest, float delay)
    {
        // The monster's piles lie out of sight, and so does what passes between them.
        if (!IsPlayer && !card.Object.ActiveSelf)
        {
            card.CardTransform.Place(rest, IsFaceUp);
            return;
        }

        Fly(card, rest, delay, () => card.Object.SetActive(false));
    }

    protected override void OnChanged()
    {
        base.OnChanged();
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnRefreshCardNum, IsPlayer, Location, Cards.Count);
    }
}
