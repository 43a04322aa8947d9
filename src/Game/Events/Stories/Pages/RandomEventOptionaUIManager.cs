/*
 * Turns each choice group of the page into a button and sends the pressed one's index back as a
 * message, in the same order as the groups.
 */
namespace Dusmere.Game;

using System;
using System.Linq;

/// <summary>A page of which one button is chosen.</summary>
public sealed class RandomEventOptionaUIManager(string titleKey, RandomEventStoryBoardRuntime page, Action<RandomEventMessage> send)
    : RandomEventBaseUIManager(titleKey, page, page.GetChoiceGroups().Select(Option))
{
    protected override void StoryBoardOptionOnClick(int optionIndex) => send(new RandomEventMessageOptionChoice(optionIndex));
}
