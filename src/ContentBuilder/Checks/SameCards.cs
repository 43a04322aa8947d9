/*
 * Writes down for each card of a hero what it does, with amounts replaced by "n", and warns when
 * an earlier card has the same description. Describe does this for one intention, and
 * WithoutAmounts decides which numbers are kept.
 */
namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Text.RegularExpressions;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Do two cards of a hero differ in more than their numbers? Only then is there something to choose.</summary>
internal sealed partial class SameCards : ICheck
{
    private const int ClassesOfHero = 100;

    // Below this a number is an amount; above it, it names a buff or a card.
    private const int SmallestName = 60;

    public void Run(ContentTables tables, BuildContext context)
    {
        var intentions = tables.Rows<Intention>().ToDictionary(entry => entry.Row.proro_key_1, entry => entry.Row);
        var known = new Dictionary<string, NewCard>();
        foreach (var (card, source) in tables.Rows<NewCard>().Where(entry => entry.Row.belongFunc.ToIntList('|').Exists(kind => kind > 0)))
        {
            // The first class decides the hero: 203 / 100 gives 2. Cards of different heroes are
            // never compared.
            int hero = card.belongFunc.ToIntList('|')[0] / ClassesOfHero;
            // A trait that is missing from this string cannot set two cards apart, so a new one
            // that matters must be added.
            string does = $"{hero} {card.actionCost} {card.isExile}{card.isRecycle}{card.isInherentCard}{card.isCopySelfWhenDraw}"
                + $"{card.NotEnterGrave}{card.EffecTwice}{card.isArcaneCard}{card.ElementsType} "
                + string.Join(' ', card.Intentions.ToParaList('|')
                    .Select(key => intentions.TryGetValue(key, out var row) ? Describe(row) : key));
            if (!known.TryAdd(does, card))
            {
                context.Report.Warning(source.Place, $"card {card.id} differs from card {known[does].id} only in numbers");
            }
        }
    }

    private static string Describe(Intention row) => string.Join(';',
    [
        row.target,
        .. row.functions.Select(WithoutAmounts),
        .. row.conditions.SelectMany(condition => condition.conditionParams).Select(WithoutAmounts),
    ]);

    /// <summary>
    /// Place is the position in the list, counted from 0. So the functions "X", "1", "5" become
    /// "X;1;n", and a 75 would stay. Negative numbers are below the limit and count as amounts.
    /// </summary>
    private static string WithoutAmounts(string text, int place) => Number().Replace(
        text,
        number => float.TryParse(number.ValueSpan, CultureInfo.InvariantCulture, out float value)
            && (value >= SmallestName || (value == 1 && place == 1)) ? number.Value : "n");

    [GeneratedRegex(@"-?\d+(\.\d+)?")]
    private static partial Regex Number();
}
