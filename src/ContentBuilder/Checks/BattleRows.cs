/*
 * Feeds each Intention, Buff and NewCard row to the game's own BattleTables and reports the first
 * error that this logs, at the place of the row. The local complaint links the log handler, the
 * row readers and the loop in Read.
 */
namespace Dusmere.ContentBuilder;

using System;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Can the battle read its rows? Asks the battle itself: what it would log in play is an error here.</summary>
internal sealed class BattleRows : ICheck
{
    public void Run(ContentTables tables, BuildContext context)
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        string? complaint = null;
        EngineConsole.Current.OutputEnabled = false;
        EngineConsole.Current.MessageLogged += (text, _, kind) => complaint ??= kind == LogKind.Error ? text : null;

        var battle = BattleTables.Instance;
        Read<Intention>(row =>
        {
            battle.Add(row);
            var intention = battle.Intention(row.proro_key_1)!;
            // Both values are thrown away: they are fetched only so that an error logged meanwhile
            // reaches complaint.
            _ = (intention.Functions, intention.Conditions);
            if (intention is { Timing: ETiming.WhenCombatStart or ETiming.WhenCombatEnd, TimingActionRole: ETimingActionRole.Self })
            {
                complaint ??= $"{row.timing} belongs to no role and never fires for Self: write timingActionRole: All";
            }
        });
        Read<Buff>(battle.Add);
        Read<NewCard>(battle.Add);

        void Read<TRow>(Action<TRow> read)
            where TRow : class, IRow
        {
            foreach (var (row, source) in tables.Rows<TRow>())
            {
                // Cleared before each row, or one row's error would be blamed on the next.
                complaint = null;
                read(row);
                // A row already marked as mistaken is still read, but not reported here.
                if (complaint != null && !source.HasMistakes)
                {
                    context.Report.Error(source.Place, complaint);
                }
            }
        }
    }
}
