namespace Dusmere.Game;

using System;

/// <summary>A page without buttons of its own; it gets one that ends the story.</summary>
public sealed class RandomEventSequenceUIManager(string titleKey, RandomEventStoryBoardRuntime page, Action close)
    : RandomEventBaseUIManager(titleKey, page, [new("story_go_on", "")])
{
    protected override void StoryBoardOptionOnClick(int optionIndex) => close();
}
