namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Can the battle read its rows? Asks the battle itself: what it would log in play is an error here.</summary>
internal sealed class BattleRows : ICheck
{
    private readonly List<string> complaints = [];

    public void Run(ContentTables tables, BuildContext context)
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        EngineConsole.Current.OutputEnabled = false;
        EngineConsole.Current.MessageLogged += (text, _, kind) =>
        {
            if (kind == LogKind.Error)
            {
                complaints.Add(text);
            }
        };

        var battle = BattleTables.Instance;
        foreach (var (row, source) in tables.Rows<Intention>())
        {
            Watch(source, context.Report, () => battle.Add(row));
            if (HasKnownWords(row, source, context.Report))
            {
                Watch(source, context.Report, () =>
                {
                    _ = battle.Intention(row.proro_key_1)!.Functions;
                    _ = battle.Intention(row.proro_key_1)!.Conditions;
                });
            }
        }

        foreach (var (row, source) in tables.Rows<Buff>())
        {
            Watch(source, context.Report, () => battle.Add(row));
        }

        foreach (var (row, source) in tables.Rows<NewCard>())
        {
            Watch(source, context.Report, () => battle.Add(row));
        }
    }

    private static bool HasKnownWords(Intention row, TableRow source, Report report)
    {
        string function = row.functions.FirstOrDefault("");
        if (FunctionLogicManager.Instance.Find(function) == null)
        {
            report.Error(source.PlaceOf(nameof(row.functions)), $"there is no function \"{function}\"" + Spelling.Hint(function, FunctionLogicManager.Instance.Keys));
            return false;
        }

        foreach (string word in row.conditions.Select(condition => condition.conditionParams.FirstOrDefault("")))
        {
            if (ConditionLogicManager.Instance.Find(word) == null)
            {
                report.Error(source.PlaceOf(nameof(row.conditions)), $"there is no condition \"{word}\"" + Spelling.Hint(word, ConditionLogicManager.Instance.Keys));
                return false;
            }
        }

        return true;
    }

    private void Watch(TableRow source, Report report, Action read)
    {
        complaints.Clear();
        read();
        if (complaints.Count > 0)
        {
            report.Error(source.Place, complaints[0]);
        }
    }
}
