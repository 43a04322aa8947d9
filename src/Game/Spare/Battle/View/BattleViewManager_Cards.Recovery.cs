namespace Dusmere.Game;

using System.Collections.Generic;

// A battle that comes out of the archive has cards in its hands and graves before anything is drawn.
public sealed partial class BattleViewManager_Cards
{
    partial void recoverAllZones(BattleDataCenter restored)
    {
        Recover(restored.BattleDataPlayer.cardHands, Table.PlayerZone._Hand, isFaceUp: true);
        Recover(restored.BattleDataMonster.cardHands, Table.EnemyZone._Hand, isFaceUp: false);
        Recover(restored.BattleDataPlayer.cardGraves, Table.PlayerZone._Grave, isFaceUp: false);
        Recover(restored.BattleDataMonster.cardGraves, Table.EnemyZone._Grave, isFaceUp: false);
    }

    /// <summary>The cards grow from nothing, where they belong.</summary>
    private void Recover(List<BattleData_Card> cards, BattleView_BasicZone zone, bool isFaceUp)
    {
        var views = ViewsOf(cards);
        foreach (var view in views)
        {
            zone.Put(view);
            view.CardTransform.Place(new CardPose(zone.Center, 0.01f), isFaceUp);
        }

        zone.MoveToThis(views);
    }
}
