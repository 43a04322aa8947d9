namespace Dusmere.Game;

using System.Linq;

/// <summary>Questions to the table, for whoever hunts a card that has gone astray. They only write to the log.</summary>
public static partial class CardDiagnostics
{
    /// <summary>Reports the zones with cards whose place is not a number, and gives the count of those cards.</summary>
    public static int CheckAllCardsNaN(this GamePlayerManager table) => table.PlayerZone.CheckHasNaN() + table.EnemyZone.CheckHasNaN();

    public static int CheckHasNaN(this BattleView_RoleZones side) => side.Object.GetAllBelow<BattleView_BasicZone>().Sum(CheckCardsPosNaN);

    public static int CheckCardsPosNaN(this BattleView_BasicZone zone)
    {
        int lost = zone.Cards.Count(static card => float.IsNaN(card.Object.Position.LengthSquared()));
        if (lost > 0)
        {
            Debug.LogFormat("{0} {1} has {2} NaN", zone.Owner.Name, zone.Location, lost);
        }

        return lost;
    }
}
