namespace Dusmere.ContentBuilder;

using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>Shops sell upgraded cards too. One that has only taken its price over from the card before costs half as much again.</summary>
internal static class UpgradePrices
{
    public static void Derive(ContentTables tables)
    {
        var written = tables.Rows<NewCard>().ToDictionary(entry => entry.Row.id, entry => entry.Row.cost);
        foreach (var (card, _) in tables.Rows<NewCard>())
        {
            if (written.TryGetValue(card.preLvCard, out int before) && card.cost == before)
            {
                card.cost = before * 3 / 2;
            }
        }
    }
}
