/*
 * Checks the choices of each story page for a way out and for a sound order of commands. Run
 * splits a choice into outcomes at "|" and commands at ";", and keeps only the word before ":".
 * The rules for a choice form one chain, so only the first broken one is reported. PagesOfHouses
 * must run first, because one rule holds only for pages that can be reached from a house.
 */
namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>
/// Does every choice of a story lead somewhere, whatever its conditions say, and end only when all is given? A page has no other way out.
/// A house that is left tells its story from the start again: does it give only when it ends?
/// </summary>
internal sealed partial class StoryEnds : ICheck
{
    /// <summary>
    /// Every outcome needs one of these, and IsGift leaves them out.
    /// </summary>
    private static readonly string[] WaysOut = ["ENDING", "LEAVE", "JUMPSTORYBOARD"];

    public void Run(ContentTables tables, BuildContext context)
    {
        var ofHouses = PagesOfHouses(tables);
        foreach (var page in tables[nameof(StoryBoard)])
        {
            string[] choices = [.. "123".Where(number => page["choiceButton" + number] != "").Select(number => "choiceEffect" + number)];
            // This is also true for a page without any button, which is therefore reported as
            // well.
            if (choices.All(choice => page[choice].Contains("NEED:")))
            {
                context.Report.Error(page.Place, $"page {page.Key} needs a choice that is always possible");
            }

            foreach (string choice in choices)
            {
                // For example, "ADDGOLD:5;ENDING|LEAVE" becomes [ADDGOLD, ENDING] and [LEAVE].
                string[][] outcomes =
                [
                    .. page[choice].Split('|')
                        .Select(outcome => outcome.ToParaList(';').Select(command => command.Split(':')[0]).ToArray()),
                ];
                if (!outcomes.All(commands => commands.Intersect(WaysOut).Any()))
                {
                    context.Report.Error(page.PlaceOf(choice), $"{choice}: every outcome needs one of {string.Join(", ", WaysOut)}");
                }
                else if (outcomes.Any(commands =>
                    commands.SkipWhile(command => command != "ENDING").Skip(1).Any(command => command != "FIGHTMONSTER")))
                {
                    // Order matters within an outcome: ADDGOLD;ENDING passes, ENDING;ADDGOLD
                    // fails. An outcome without ENDING has nothing left after the skipping and
                    // passes.
                    context.Report.Error(page.PlaceOf(choice), $"{choice}: after ENDING, only FIGHTMONSTER may follow");
                }
                else if (ofHouses.Contains(page.Key)
                    && outcomes.Any(static commands => !commands.Contains("ENDING") && commands.Any(IsGift)))
                {
                    // On such a page "ADDGOLD:5;LEAVE" is refused. IsGift takes every command that
                    // it doesn't exclude for a gift, so a new command that gives nothing has to be
                    // listed there.
                    context.Report.Error(
                        page.PlaceOf(choice),
                        $"{choice}: whoever leaves this house and comes back is given it again; give only in an outcome that has ENDING");
                }
                else if (page["type"] == "OPTIONAL" && outcomes[^1].Any(command => command.StartsWith("IF")))
                {
                    // Only the last outcome is looked at here: it is the one that must stand
                    // without a condition.
                    context.Report.Error(
                        page.PlaceOf(choice), $"{choice}: nothing happens when the conditions fail; add an outcome without any");
                }
            }
        }
    }

    /// <summary>
    /// Follows the jumps from the first page of each house event, until no new page turns up.
    /// </summary>
    private static HashSet<string> PagesOfHouses(ContentTables tables)
    {
        var pages = tables[nameof(StoryBoard)].ToDictionary(static page => page.Key);
        var open = new Queue<string>(tables[nameof(RandomEvent)]
            .Where(static story => story["isRandomEventBuilding"] == $"{RandomEventsManager.HousePool}")
            .Select(static story => story["startStoryboard"]));
        var found = new HashSet<string>();
        while (open.TryDequeue(out string? key))
        {
            // Pages may jump back to each other. Add gives false for a page already found, so its
            // jumps are not followed again and the loop ends. Keys without a page are passed over.
            if (pages.TryGetValue(key, out var page) && found.Add(key))
            {
                NextPage().Matches(string.Concat("123".Select(number => page["choiceEffect" + number])))
                    .ToList().ForEach(next => open.Enqueue(next.Value));
            }
        }

        return found;
    }

    /// <summary>All but conditions, prices and ways out.</summary>
    private static bool IsGift(string command) => !WaysOut.Contains(command)
        && command is not ("NEED" or "BLEEDWITHWALK")
        && !command.StartsWith("IF")
        && !command.StartsWith("LOSS");

    /// <summary>
    /// Only the number is matched, so it can serve as a page's key directly.
    /// </summary>
    [GeneratedRegex(@"(?<=JUMPSTORYBOARD:)\d+")]
    private static partial Regex NextPage();
}
