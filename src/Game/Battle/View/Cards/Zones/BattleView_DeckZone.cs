namespace Dusmere.Game;

/// <summary>The cards that are still to be drawn, face down.</summary>
public sealed class BattleView_DeckZone : BattleView_PileZone
{
    public override CardLocation Location => CardLocation.Deck;

    protected override bool IsFaceUp => false;

    protected override void OnComing(BattleView_BasicZone? from)
    {
        if (IsPlayer && from == Owner._Grave)
        {
            EventCenter.instance.Raise(new BattleEventPlayDeckGraveEffect(ECardZone.Grave));
        }
        else if (IsPlayer && from == Owner._DisPlay)
        {
            EventCenter.instance.Raise(new BattleEventPlayDeckGraveNew(ECardZone.Deck));
        }
    }
}
