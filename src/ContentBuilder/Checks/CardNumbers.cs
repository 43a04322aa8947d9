/*
 * Looks up the texts behind a card's desc and extraText keys and reports each numbered placeholder
 * that neither SavedValues nor dynamicDefault covers.
 */
namespace Dusmere.ContentBuilder;

using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Has a card every number that its texts show?</summary>
internal sealed class CardNumbers : ICheck
{
    public void Run(ContentTables tables, BuildContext context)
    {
        foreach (var (card, source) in tables.Rows<NewCard>())
        {
            // Saved values count from {1}, those for outside a battle from {0}.
            int saved = card.SavedValues.IsHasContent() ? card.SavedValues.ToParaList(';').Count : 0;
            int outside = card.dynamicDefault.IsHasContent() ? card.dynamicDefault.ToParaList('|').Count : 0;
            // Keys that have no text are passed over here.
            foreach (string key in card.extraText.ToParaList('|').Prepend(card.desc ?? "").Where(context.Assets.Texts.ContainsKey))
            {
                foreach (string name in Placeholders.In(context.Assets.Texts[key].Text))
                {
                    // With two saved values and one for outside, {0} passes as 0 < 1, {1} and {2}
                    // are saved, and {3} is an error. Without any for outside, {0} is an error
                    // too.
                    if (int.TryParse(name, out int number) && number >= outside && (number == 0 || number > saved))
                    {
                        context.Report.Error(
                            source.Place, $"the text \"{key}\" shows {{{number}}}, but card {card.id} has {saved} SavedValues");
                    }
                }
            }
        }
    }
}
