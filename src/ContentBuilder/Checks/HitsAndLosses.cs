namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Does a text say 造成…伤害 only where armour takes up the hit, and 失去…生命 only where nothing holds the loss back?</summary>
internal sealed partial class HitsAndLosses : ICheck
{
    public void Run(ContentTables tables, BuildContext context)
    {
        List<TableRow> owners = [.. tables[nameof(NewCard)], .. tables[nameof(Buff)], .. tables[nameof(Rune)], .. tables[nameof(Skill)]];
        var byText = owners.ToLookup(row => row[row.Row is NewCard ? "desc" : row.Row is Buff ? "des" : "description"]);
        var byName = owners.ToLookup(row => row.Name);
        var intentions = tables[nameof(Intention)].ToDictionary(row => row.Key);
        foreach (var (key, text) in context.Assets.Texts.Where(text => SaysHit().IsMatch(text.Value.Text) || SaysLoss().IsMatch(text.Value.Text)))
        {
            // The explanation of a word belongs to no row: it speaks of those whose numbers it shows.
            var acts = new HashSet<(TableRow Row, bool IsOfSign)>();
            foreach (var owner in byText.Contains(key) ? byText[key] : Named(text.Text))
            {
                Follow(owner, isOfSign: false, acts);
            }

            bool hits = acts.Any(act => Does(act.Row, Hit()) && IsHeldBack(act.Row, act.IsOfSign));
            bool takesLife = acts.Any(act => Does(act.Row, Loss()) || (Does(act.Row, Hit()) && !IsHeldBack(act.Row, act.IsOfSign)));
            if (takesLife && !hits && SaysHit().IsMatch(text.Text))
            {
                context.Report.Error(text.Place, "armour doesn't stop this: write 失去…生命");
            }
            else if (hits && !takesLife && SaysLoss().IsMatch(text.Text))
            {
                context.Report.Error(text.Place, "armour takes up this hit: write 造成…伤害");
            }
        }

        // All that a row does, also by the signs that it leaves behind.
        void Follow(TableRow row, bool isOfSign, HashSet<(TableRow Row, bool IsOfSign)> acts)
        {
            isOfSign |= row.Row is Buff;
            if (!acts.Add((row, isOfSign)))
            {
                return;
            }

            foreach (var next in row.Row switch
            {
                Intention => NamedIn(row, "functions"),
                Rune => NamedIn(row, "effect"),
                NewCard card => IntentionsOf(card.Intentions).Concat(NamedIn(row, "FollowBuff")),
                Skill skill => IntentionsOf(skill.SkillEffect),
                _ => IntentionsOf(row["Intentions"]),
            })
            {
                Follow(next, isOfSign, acts);
            }
        }

        IEnumerable<TableRow> IntentionsOf(string? cell) => cell.ToParaList('|').Where(intentions.ContainsKey).Select(key => intentions[key]);

        IEnumerable<TableRow> NamedIn(TableRow row, string column) =>
            row.Cells.TryGetValue(column, out var cell) ? (cell.Items ?? [cell]).SelectMany(part => Named(part.Text)) : [];

        IEnumerable<TableRow> Named(string? text) => Name().Matches(text ?? "").SelectMany(name => byName[name.Value]);
    }

    private static bool Does(TableRow row, Regex function) => row.Row is Intention { functions: [var word, ..] } && function.IsMatch(word);

    /// <summary>Armour answers all that a card does. Of a sign's deeds it hears only when the sign says so, or strikes within a card's round.</summary>
    private static bool IsHeldBack(TableRow row, bool isOfSign) =>
        !isOfSign || new IntentionDefinition((Intention)row.Row) is { IsBuffRaise: true } or { Timing: ETiming.WhenRoleRaiseIntention };

    [GeneratedRegex("^((Physical|Magic|Piercing|True|NoCrit)?Damage(?!Expression)|HitByExpression)")]
    private static partial Regex Hit();

    [GeneratedRegex("^(AddHp|SetHp|Suicide|DamageExpression)")]
    private static partial Regex Loss();

    /// <summary>Not "each time it deals damage", nor "deals more damage": these only speak of other hits.</summary>
    [GeneratedRegex("(?<![多少])(造成|受到)(?!的?伤害)")]
    private static partial Regex SaysHit();

    [GeneratedRegex(@"失去(\d+|\{[\w.]+\})点生命")]
    private static partial Regex SaysLoss();

    [GeneratedRegex(@"[a-z]\w+")]
    private static partial Regex Name();
}
