/*
 * Compares the text below each story button with the commands behind it, in both directions.
 * First, every amount in the button's own commands must appear in the text. Then every price in
 * the text must be a command of the button or of a page that it jumps to. Prices and Amounts are
 * the patterns that find the two sides, and Taking translates a price into a command.
 */
namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using Dusmere.ProtoConfig;

/// <summary>
/// Does the line below a story's button name every amount that the button takes or gives, and no price that it doesn't take?
/// </summary>
internal sealed partial class StoryAmounts : ICheck
{
    public void Run(ContentTables tables, BuildContext context)
    {
        foreach (var page in tables[nameof(StoryBoard)])
        {
            foreach (char button in "123")
            {
                // A button whose description is no known text is skipped.
                if (!context.Assets.Texts.TryGetValue(page["choiceDescription" + button], out var line))
                {
                    continue;
                }

                // Whole runs of digits are compared, so "100" does not tell an amount of 10.
                string[] told = [.. Number().Matches(line.Text).Select(match => match.Value)];
                foreach (Match command in Amounts().Matches(page["choiceEffect" + button]))
                {
                    // All captures are needed, as one command can hold two amounts:
                    // FOLLOWFIGHTBUFF:7:3:5 gives 7 and 5.
                    if (command.Groups["amount"].Captures.Any(amount => !told.Contains(amount.Value)))
                    {
                        context.Report.Error(line.Place, $"page {page.Key} does {command.Value}, which this line does not say");
                    }
                }

                var commands = CommandsOf(page, button).ToHashSet();
                foreach (string price in Prices().Matches(line.Text).Select(Taking).Where(price => !commands.Contains(price)))
                {
                    context.Report.Error(line.Place, $"this line names a price that page {page.Key} does not take: {price}");
                }
            }
        }

        // A line may tell what the pages behind the button will do.
        IEnumerable<string> CommandsOf(TableRow page, char button)
        {
            string outcome = page["choiceEffect" + button];
            var next = NextPage().Matches(outcome).Select(match => match.Value).ToList();
            // Only one jump is followed, but all three buttons of the next page count.
            return tables[nameof(StoryBoard)].Where(row => next.Contains(row.Key))
                .SelectMany(static row => "123".Select(each => row["choiceEffect" + each])).Prepend(outcome)
                .SelectMany(static cell => cell.Split('|', ';'));
        }
    }

    /// <summary>
    /// The result must equal a command letter by letter: 失去5点生命 becomes "LOSSHP:5" and 最大生命-5
    /// becomes "LOSSMAXHP:5". Prices that follow 每 within the same run of word characters never get
    /// here.
    /// </summary>
    private static string Taking(Match price) =>
        price.Groups["what"].Value switch { "金箔" => "LOSSGOLD:", "点生命" => "LOSSHP:", _ => "LOSSMAXHP:" } + price.Groups["amount"].Value;

    [GeneratedRegex(@"\d+")]
    private static partial Regex Number();

    /// <summary>What is lost for each card or step is counted by the command itself.</summary>
    [GeneratedRegex(@"(?<!每\w*)(?:花|失去)(?<amount>\d+)(?<what>金箔|点生命)|(?<what>最大生命)-(?<amount>\d+)")]
    private static partial Regex Prices();

    /// <summary>
    /// The prefix is only looked at, so the match is the bare number, which is compared with the
    /// keys of pages.
    /// </summary>
    [GeneratedRegex(@"(?<=JUMPSTORYBOARD:)\d+")]
    private static partial Regex NextPage();

    [GeneratedRegex(
        @"\b(?:(?:ADD|LOSS)(?:GOLD|HP|MAXHP|EXP|KILLMONSTER)|UPGRADECARD(?:MAX)?|RANDOMDELETECARD|PLAYERLEVELUP):(?<amount>\d+)"
        + @"|FOLLOWFIGHTBUFF:(?<amount>\d+):\d+:(?<amount>\d+)")]
    private static partial Regex Amounts();
}
