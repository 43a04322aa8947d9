/*
 * Logs a zone on one line: title, owner and location, then the log names of its cards, parted by
 * spaces.
 */
namespace Dusmere.Game;

using System.Linq;

public static partial class CardDiagnostics
{
    public static void LogCards(this BattleView_BasicZone zone, string title) =>
        Debug.Log($"{title} {zone.Owner.Name} {zone.Location}: "
            + $"{string.Join(' ', zone.Cards.Select(static card => card.CardData.LogName()))}");
}
