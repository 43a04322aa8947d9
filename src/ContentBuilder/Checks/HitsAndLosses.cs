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
        var byName = owners.ToLookup(row => row.Name);
        var byText = owners.ToLookup(TextOf);
        var intentions = tables[nameof(Intention)].ToDictionary(row => row.Key);
        foreach (var (key, text) in context.Assets.Texts
            .Where(text => SaysHit().IsMatch(text.Value.Text) || SaysLoss().IsMatch(text.Value.Text)))
        {
            // The explanation of a word belongs to no row: it speaks of those whose numbers it shows.
            var deeds = new HashSet<Deed>();
            foreach (var owner in byText.Contains(key) ? byText[key] : Named(text.Text))
            {
                Follow(new Deed(owner, IsOfSign: false), deeds);
            }

            bool hits = deeds.Any(deed => deed.IsHeldBack);
            bool takesLife = deeds.Any(deed => deed.TakesLife);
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
        void Follow(Deed deed, HashSet<Deed> deeds)
        {
            if (deeds.Add(deed))
            {
                foreach (var next in NextOf(deed.Row))
                {
                    Follow(new Deed(next, deed.IsOfSign || deed.Row.Row is Buff), deeds);
                }
            }
        }

        IEnumerable<TableRow> NextOf(TableRow row) => row.Row switch
        {
            Intention => NamedIn(row, nameof(Intention.functions)),
            Rune => NamedIn(row, nameof(Rune.effect)),
            NewCard card => IntentionsOf(card.Intentions).Concat(NamedIn(row, nameof(NewCard.FollowBuff))),
            Skill skill => IntentionsOf(skill.SkillEffect),
            _ => IntentionsOf(((Buff)row.Row).Intentions),
        };

        IEnumerable<TableRow> IntentionsOf(string? cell) =>
            cell.ToParaList('|').Where(intentions.ContainsKey).Select(key => intentions[key]);

        IEnumerable<TableRow> NamedIn(TableRow row, string column) =>
            row.Cells.TryGetValue(column, out var cell) ? (cell.Items ?? [cell]).SelectMany(part => Named(part.Text)) : [];

        IEnumerable<TableRow> Named(string? text) => Name().Matches(text ?? "").SelectMany(name => byName[name.Value]);
    }

    private static string TextOf(TableRow row) => row.Row switch
    {
        NewCard card => card.desc,
        Buff buff => buff.des,
        Rune rune => rune.description,
        _ => ((Skill)row.Row).description,
    } ?? "";

    [GeneratedRegex(@"[a-z]\w+")]
    private static partial Regex Name();

    /// <summary>Not "each time it deals damage", nor "deals more damage": these only speak of other hits.</summary>
    [GeneratedRegex("(?<![多少])(造成|受到)(?!的?伤害)")]
    private static partial Regex SaysHit();

    [GeneratedRegex(@"失去(\d+|\{[\w.]+\})点生命")]
    private static partial Regex SaysLoss();

    /// <summary>A row that takes part in what a text tells, and whether a sign does it.</summary>
    private sealed partial record Deed(TableRow Row, bool IsOfSign)
    {
        public bool IsHeldBack => Hit().IsMatch(Function) && IsAnswered;

        public bool TakesLife => Loss().IsMatch(Function) || (Hit().IsMatch(Function) && !IsAnswered);

        private string Function => Row.Row is Intention { functions: [var word, ..] } ? word : "";

        /// <summary>
        /// Armour answers all that a card does. Of a sign's deeds it hears only when the sign says so, or strikes within a card's round.
        /// </summary>
        private bool IsAnswered =>
            !IsOfSign || new IntentionDefinition((Intention)Row.Row) is { IsBuffRaise: true } or { Timing: ETiming.WhenRoleRaiseIntention };

        [GeneratedRegex("^((Physical|Magic|Piercing|True|NoCrit)?Damage(?!Expression)|HitByExpression)")]
        private static partial Regex Hit();

        [GeneratedRegex("^(AddHp|SetHp|Suicide|DamageExpression)")]
        private static partial Regex Loss();
    }
}
