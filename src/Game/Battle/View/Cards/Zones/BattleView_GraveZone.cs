/*
 * When cards reach the player's grave, the zone they leave decides which effect event is raised;
 * the monster's grave raises neither.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>The cards that were played or discarded.</summary>
public sealed class BattleView_GraveZone : BattleView_PileZone
{
    public override CardLocation Location => CardLocation.Grave;

    protected override void OnComing(IReadOnlyList<BattleView_CardEvent> coming)
    {
        var from = coming[0].BasicZone;
        if (IsPlayer && from == Owner._Deck)
        {
            // Here the argument names the pile the cards leave, in the event below the pile they
            // reach.
            EventCenter.instance.Raise(new BattleEventPlayDeckGraveEffect(ECardZone.Deck));
        }
        else if (IsPlayer && from == Owner._DisPlay)
        {
            EventCenter.instance.Raise(new BattleEventPlayDeckGraveNew(ECardZone.Grave));
        }
    }
}
