/*
 * Holds what a story page shows and turns a press into an answer. Choose checks that the button is
 * enabled, then Close finishes the prompt and, within that, calls the subclass's
 * StoryBoardOptionOnClick with the button's index. Subclasses decide which buttons there are and
 * where the answer goes.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>A page before the player: title, picture, text and buttons. It cannot be left without pressing one.</summary>
public abstract class RandomEventBaseUIManager : Prompt
{
    /// <summary>
    /// Stays null when the page is built from plain keys instead of a story page.
    /// </summary>
    private readonly RandomEventStoryBoardRuntime? runtime;

    protected RandomEventBaseUIManager(string titleKey, string? storyKey, string? picture, IEnumerable<StoryBoardUIOption> options)
    {
        TitleKey = titleKey;
        StoryKey = storyKey ?? "";
        Picture = picture ?? "";
        // Copied into a list at once, so whether a button is enabled is settled when the page is
        // built.
        Options = [.. options];
    }

    protected RandomEventBaseUIManager(string titleKey, RandomEventStoryBoardRuntime page, IEnumerable<StoryBoardUIOption> options)
        : this(titleKey, page.storyBoardPtt.story, page.storyBoardPtt.picture, options) => runtime = page;

    public string TitleKey { get; }

    public string StoryKey { get; }

    /// <summary>Its name in the set "RandomEvent".</summary>
    public string Picture { get; }

    public IReadOnlyList<StoryBoardUIOption> Options { get; }

    /// <summary>
    /// Indexes are places in Options, not among the enabled ones: with the middle of three
    /// disabled, the answers are 0 and 2.
    /// </summary>
    public override IEnumerable<Answer> Answers =>
        Enumerable.Range(0, Options.Count).Where(i => Options[i].buttonEnable).Select(i => new Answer(nameof(Choose), i, () => Choose(i)));

    /// <summary>The page itself, for a player who reads cells instead of texts.</summary>
    public RandomEventStoryBoardRuntime? GetRuntime() => runtime;

    public virtual void Choose(int index)
    {
        if (Options[index].buttonEnable)
        {
            Close(() => StoryBoardOptionOnClick(index));
        }
        else
        {
            Debug.LogError($"This button[{index}] is disabled, because Need:XXXX in RandomEventConfig was not passed check.");
        }
    }

    protected static StoryBoardUIOption Option(RandomEventStoryBoardChoiceGroup group) =>
        new(group.buttonString, group.description, group.allPreCheckPass(), group.GivenCard, group.Remark);

    protected abstract void StoryBoardOptionOnClick(int optionIndex);

    protected void Close(Action answer) => Finish(done =>
    {
        // The answer runs before done is called.
        answer();
        done();
    });
}
