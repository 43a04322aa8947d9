/*
 * Turns a table row into a page: the constructor settles its kind and parses the used button
 * columns into choice groups. OnPlayerMessage later matches kind and message, and lets the group
 * at the message's index run its outcome. A message that does not fit the kind does nothing.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>A page of a story, with its cells read once.</summary>
public sealed class RandomEventStoryBoardRuntime
{
    private readonly StoryBoardType? type;
    private readonly List<RandomEventStoryBoardChoiceGroup> choiceGroups;

    public RandomEventStoryBoardRuntime(StoryBoard row)
    {
        storyBoardPtt = row;
        // TryParse also accepts any number as text, so IsDefined is needed to turn away numbers
        // without a member.
        type = Enum.TryParse(row.type, out StoryBoardType known) && Enum.IsDefined(known) ? known : null;
        if (type is null)
        {
            Debug.LogError("Unknown Random Event type:" + row.type);
        }

        (string? Button, string? Line, string? Cell)[] columns =
        [
            (row.choiceButton1, row.choiceDescription1, row.choiceEffect1),
            (row.choiceButton2, row.choiceDescription2, row.choiceEffect2),
            (row.choiceButton3, row.choiceDescription3, row.choiceEffect3),
        ];
        // Empty buttons of an OPTIONAL page are left out and later ones move up: without button 2,
        // index 1 is the row's third. A WORSHIP_CARD page keeps both columns even if their text is
        // empty, since its index 0 means an empty deck and 1 an offered card.
        var used = type switch
        {
            StoryBoardType.OPTIONAL => columns.Where(column => !string.IsNullOrEmpty(column.Button)),
            StoryBoardType.WORSHIP_CARD => columns.Take(2),
            _ => [],
        };
        // NEED commands are read for OPTIONAL pages only.
        choiceGroups = [.. used.Select(column =>
            new RandomEventStoryBoardChoiceGroup(row.ID, column.Button, column.Line, column.Cell, type == StoryBoardType.OPTIONAL))];
    }

    public StoryBoard storyBoardPtt { get; }

    /// <summary>None for a kind that nobody knows; such a page is never shown.</summary>
    public StoryBoardType? GetStoryBoardType() => type;

    /// <summary>Its buttons.</summary>
    public List<RandomEventStoryBoardChoiceGroup> GetChoiceGroups() => choiceGroups;

    public void OnPlayerMessage(RandomEventMessage msg)
    {
        switch (type, msg)
        {
            // Must stand before the general OPTIONAL case; a row has three button columns, so 0 to
            // 2 is the widest range.
            case (StoryBoardType.OPTIONAL, RandomEventMessageOptionChoice { choiceIndex: < 0 or > 2 }):
                Debug.LogError("Random Event Optional choiceIndex out of bound!");
                break;
            case (StoryBoardType.OPTIONAL, RandomEventMessageOptionChoice):
                Debug.Log($"Random Event Optional choose option {msg.choiceIndex + 1}.");
                // An index within 0 to 2 can still lie beyond the groups of a page with fewer
                // buttons; then nothing runs.
                choiceGroups.ElementAtOrDefault(msg.choiceIndex)?.RunContinueGroup(msg);
                break;
            case (StoryBoardType.WORSHIP_CARD, RandomEventMessageWorshipCard):
                choiceGroups.ElementAtOrDefault(msg.choiceIndex)?.RunContinueGroup(msg);
                break;
        }
    }
}
