/*
 * Reports rows that share a value in a column which has to be unique, and scores whose name
 * differs from the ScoreType member with their number.
 */
namespace Dusmere.ContentBuilder;

using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>Can the rows be found that the game seeks by another column than their key?</summary>
internal sealed class OtherKeys : ICheck
{
    private static readonly (string Table, string Column)[] Unique =
    [
        (nameof(Achievement), nameof(Achievement.ID)),
        (nameof(SoundEffect), nameof(SoundEffect.soundKey)),
        (nameof(SoundEffectMap), nameof(SoundEffectMap.EffectsName)),
        (nameof(NewShopItem), nameof(NewShopItem.androidId)),
    ];

    public void Run(ContentTables tables, BuildContext context)
    {
        foreach (var (table, column) in Unique)
        {
            // Empty cells are no keys and may repeat. The first row with a value is accepted and
            // each later one reported, so three equal rows give two errors.
            foreach (var twins in tables[table].Where(row => row[column] != "").GroupBy(row => row[column]))
            {
                foreach (var row in twins.Skip(1))
                {
                    context.Report.Error(row.Place, $"{column}: {twins.Key} stands already in {twins.First().Place}");
                }
            }
        }

        // A number without a member turns into its digits, so such a score is reported unless its
        // name is that number.
        foreach (var (score, source) in tables.Rows<ProtoConfig.Score>()
            .Where(entry => entry.Row.name != ((ScoreType)entry.Row.id).ToString()))
        {
            context.Report.Error(source.PlaceOf(nameof(score.name)), $"name: score {score.id} is called {(ScoreType)score.id}");
        }
    }
}
