/*
 * Cards that reach the player's deck announce themselves with an effect event chosen by the zone
 * they leave, while the pile base flies and hides them and reports the count.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>The cards that are still to be drawn, face down.</summary>
public sealed class BattleView_DeckZone : BattleView_PileZone
{
    public override CardLocation Location => CardLocation.Deck;

    protected override bool IsFaceUp => false;

    protected override void OnComing(IReadOnlyList<BattleView_CardEvent> coming)
    {
        // The first card speaks for the whole batch, which must not be empty; its BasicZone still
        // names the zone it leaves.
        var from = coming[0].BasicZone;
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
