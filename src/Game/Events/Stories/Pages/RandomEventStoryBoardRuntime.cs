namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>A page of a story, with its cells read once.</summary>
public sealed class RandomEventStoryBoardRuntime
{
    public RandomEventStoryBoardRuntime(StoryBoard row)
    {
        storyBoardPtt = row;
        Type = Enum.TryParse(row.type, out StoryBoardType type) && Enum.IsDefined(type) ? type : null;
        if (Type is null)
        {
            Debug.LogError("Unknown Random Event type:" + row.type);
        }

        (string? Button, string? Line, string? Cell)[] columns =
        [
            (row.choiceButton1, row.choiceDescription1, row.choiceEffect1),
            (row.choiceButton2, row.choiceDescription2, row.choiceEffect2),
            (row.choiceButton3, row.choiceDescription3, row.choiceEffect3),
        ];
        var used = Type switch
        {
            StoryBoardType.OPTIONAL => columns.Where(column => !string.IsNullOrEmpty(column.Button)),
            StoryBoardType.WORSHIP_CARD => columns.Take(2),
            _ => [],
        };
        ChoiceGroups = [.. used.Select(column =>
            new RandomEventStoryBoardChoiceGroup(row.ID, column.Button, column.Line, column.Cell, Type == StoryBoardType.OPTIONAL))];
    }

    public StoryBoard storyBoardPtt { get; }

    /// <summary>None for a kind that nobody knows; such a page is never shown.</summary>
    public StoryBoardType? Type { get; }

    public List<RandomEventStoryBoardChoiceGroup> ChoiceGroups { get; }

    public void OnPlayerMessage(RandomEventMessage msg)
    {
        switch (Type, msg)
        {
            case (StoryBoardType.OPTIONAL, RandomEventMessageOptionChoice { choiceIndex: < 0 or > 2 }):
                Debug.LogError("Random Event Optional choiceIndex out of bound!");
                break;
            case (StoryBoardType.OPTIONAL, RandomEventMessageOptionChoice):
                Debug.Log($"Random Event Optional choose option {msg.choiceIndex + 1}.");
                ChoiceGroups.ElementAtOrDefault(msg.choiceIndex)?.Run(msg);
                break;
            case (StoryBoardType.WORSHIP_CARD, RandomEventMessageWorshipCard):
                ChoiceGroups.ElementAtOrDefault(msg.choiceIndex)?.Run(msg);
                break;
        }
    }
}
