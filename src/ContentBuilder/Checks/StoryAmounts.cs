namespace Dusmere.ContentBuilder;

using System.Linq;
using System.Text.RegularExpressions;
using Dusmere.ProtoConfig;

/// <summary>Does the line below a story's button name every amount that the button takes or gives?</summary>
internal sealed partial class StoryAmounts : ICheck
{
    public void Run(ContentTables tables, BuildContext context)
    {
        foreach (var page in tables[nameof(StoryBoard)])
        {
            foreach (char button in "123")
            {
                if (!context.Assets.Texts.TryGetValue(page["choiceDescription" + button], out var line))
                {
                    continue;
                }

                string[] told = [.. Number().Matches(line.Text).Select(match => match.Value)];
                foreach (Match command in Amounts().Matches(page["choiceEffect" + button]))
                {
                    if (command.Groups["amount"].Captures.Any(amount => !told.Contains(amount.Value)))
                    {
                        context.Report.Error(line.Place, $"page {page.Key} does {command.Value}, which this line does not say");
                    }
                }
            }
        }
    }

    [GeneratedRegex(@"\d+")]
    private static partial Regex Number();

    [GeneratedRegex(@"\b(?:(?:ADD|LOSS)(?:GOLD|HP|MAXHP|EXP|KILLMONSTER)|UPGRADECARD(?:MAX)?|RANDOMDELETECARD|PLAYERLEVELUP):(?<amount>\d+)|FOLLOWFIGHTBUFF:(?<amount>\d+):\d+:(?<amount>\d+)")]
    private static partial Regex Amounts();
}
