namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Do two monsters differ in more than their numbers? Each should ask for a plan of its own.</summary>
internal sealed class SameMonsters : ICheck
{
    // The storyteller's lessons are as plain as they can be.
    private const int InNoBook = 0;

    public void Run(ContentTables tables, BuildContext context)
    {
        var intentions = tables.Rows<Intention>().ToDictionary(entry => entry.Row.proro_key_1, entry => entry.Row);
        var cards = tables.Rows<NewCard>()
            .ToDictionary(entry => entry.Row.id, entry => $"{entry.Row.cardType} {WhatItDoes(entry.Row.Intentions)}");

        // What a monster says is no plan.
        var buffs = tables.Rows<Buff>().ToDictionary(
            entry => entry.Row.id,
            entry => entry.Row.name?.StartsWith("voice_", StringComparison.Ordinal) == true
                ? ""
                : WhatItDoes(entry.Row.Intentions));
        var known = new Dictionary<string, MonsterConfig>();
        foreach (var (monster, source) in tables.Rows<MonsterConfig>().Where(static entry => entry.Row.monsterBookType != InNoBook))
        {
            string plan = Plan(monster.cardSlotI + "|" + monster.cardSlot, cards) + "\n" + Plan(monster.skill, buffs);

            // A master who visits another page is still the same.
            if (!known.TryAdd(plan, monster) && !(MonsterConfigExtern.IsBoss(monster) && known[plan].name == monster.name))
            {
                context.Report.Warning(
                    source.Place, $"monster {monster.proro_key_1} differs from monster {known[plan].proro_key_1} only in numbers");
            }
        }

        string WhatItDoes(string keys) => string.Join(' ', keys.ToParaList('|').Select(key => intentions.TryGetValue(key, out var row)
            ? $"{row.target};{row.timing};{Words(row.functions)};"
                + string.Join(';', row.conditions.Select(condition => Words(condition.conditionParams)))
            : key));
    }

    private static string Plan(string cell, Dictionary<int, string> does) => string.Join('\n', cell.ToParaList('|')
        .Select(entry => entry.ToIntList(';')).Where(entry => entry.Count > 0)
        .Select(entry => does.GetValueOrDefault(entry[0], ""))
        .Where(static text => text.Length > 0)
        .Distinct().Order(StringComparer.Ordinal));

    // Names of buffs and cards count as words; amounts have at most three digits, but shield and poison have few, too.
    private static string Words(IReadOnlyList<string> cells) => string.Join(' ', cells.Where((cell, place) =>
        !float.TryParse(cell, System.Globalization.CultureInfo.InvariantCulture, out float number)
        || number > 999 || (place == 1 && number is 1 or 68)));
}
