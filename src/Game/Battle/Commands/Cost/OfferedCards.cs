namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

internal static class OfferedCards
{
    /// <summary>
    /// Cards of a zone (0 hand, 1 deck, else grave) whose ids are listed, without one; all of the zone when none is listed.
    /// </summary>
    public static List<BattleData_Card> OfIds(BattleData_Role role, int pos, IReadOnlyList<int> ids, BattleData_Card? except)
    {
        var zone = role.GetCardsCopyByPos(pos is 0 or 1 ? pos : 2);
        return ids.Count == 0 ? zone : zone.FindAll(card => card != except && ids.Contains(card.config.id));
    }
}
