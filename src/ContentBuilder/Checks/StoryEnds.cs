namespace Dusmere.ContentBuilder;

using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>
/// Does every choice of a story lead somewhere, whatever its conditions say, and end only when all is given? A page has no other way out.
/// </summary>
internal sealed class StoryEnds : ICheck
{
    private static readonly string[] WaysOut = ["ENDING", "LEAVE", "JUMPSTORYBOARD"];

    public void Run(ContentTables tables, BuildContext context)
    {
        foreach (var page in tables[nameof(StoryBoard)])
        {
            string[] choices = [.. "123".Where(number => page["choiceButton" + number] != "").Select(number => "choiceEffect" + number)];
            if (choices.All(choice => page[choice].Contains("NEED:")))
            {
                context.Report.Error(page.Place, $"page {page.Key} needs a choice that is always possible");
            }

            foreach (string choice in choices)
            {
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
                    context.Report.Error(page.PlaceOf(choice), $"{choice}: after ENDING, only FIGHTMONSTER may follow");
                }
                else if (page["type"] == "OPTIONAL" && outcomes[^1].Any(command => command.StartsWith("IF")))
                {
                    context.Report.Error(
                        page.PlaceOf(choice), $"{choice}: nothing happens when the conditions fail; add an outcome without any");
                }
            }
        }
    }
}
