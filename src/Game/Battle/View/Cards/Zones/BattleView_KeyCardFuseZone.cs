namespace Dusmere.Game;

/// <summary>Where the key cards meet after a won battle, to be fused into one.</summary>
public sealed class BattleView_KeyCardFuseZone : BattleView_BasicZone
{
    public override CardLocation Location => CardLocation.KeyCardFuseZone;

    protected override int SortingOrderStart => 300;

    protected override void RefreshZoneAfterSend(BattleView_CardEvent card, CardPose rest, float delay) => Fly(card, rest, delay, () =>
    {
        card.Object.SetActive(false);
        EventCenter.instance.Raise(new UIEventPlayKeyCardComeEffect());
    });
}
