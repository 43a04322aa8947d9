namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>A page of a story with its buttons. It cannot be left without pressing one.</summary>
public sealed class StoryPrompt : Prompt
{
    private const string HiddenMonsterPicture = "ambush";

    // Takes the place of the button, or the card when one is wanted.
    private readonly Action<int> answer;

    private StoryPrompt(string titleKey, string? storyKey, string? picture, IEnumerable<StoryBoardUIOption> options, Action<int> answer)
    {
        TitleKey = titleKey;
        StoryKey = storyKey ?? "";
        Picture = picture ?? "";
        Options = [.. options];
        this.answer = answer;
    }

    public string TitleKey { get; }

    public string StoryKey { get; }

    /// <summary>Its name in the set "RandomEvent".</summary>
    public string Picture { get; }

    public IReadOnlyList<StoryBoardUIOption> Options { get; }

    /// <summary>The page behind it, for a player who reads cells instead of texts.</summary>
    public RandomEventStoryBoardRuntime? Page { get; private init; }

    /// <summary>The monster that has come out of hiding; its name fills the story.</summary>
    public MonsterConfig? Monster { get; private init; }

    /// <summary>Its one button asks for a card of the deck: answer with <see cref="Offer"/>.</summary>
    public bool WantsCard { get; private init; }

    public override IEnumerable<Answer> Answers => WantsCard
        ? Deck.Distinct().Select(card => new Answer(nameof(Offer), card, () => Offer(card)))
        : Enumerable.Range(0, Options.Count).Where(i => Options[i].buttonEnable).Select(i => new Answer(nameof(Choose), i, () => Choose(i)));

    private static List<int> Deck => PlayerData.Instance.Hero.cards;

    /// <summary>A hidden monster shows itself; the only way on is the fight.</summary>
    public static StoryPrompt Encounter(MonsterConfig? monster, Action fight) =>
        new("EncounterInvisibleMonster", "EncounterInvisibleMonster_desc", HiddenMonsterPicture, [new("EnterBattle", "")], _ => fight())
        {
            Monster = monster,
        };

    /// <summary>Whether the button takes a press; the log tells why not.</summary>
    public bool CanChoose(int index)
    {
        if (!Options[index].buttonEnable)
        {
            Debug.LogError($"This button[{index}] is disabled, because Need:XXXX in RandomEventConfig was not passed check.");
        }

        return IsOpen && Options[index].buttonEnable;
    }

    public void Choose(int index)
    {
        if (!WantsCard && CanChoose(index))
        {
            Send(index);
        }
    }

    /// <summary>Shows the card to the story; it stays in the deck unless the outcome takes it.</summary>
    public void Offer(int card)
    {
        if (WantsCard && Deck.Contains(card))
        {
            Send(card);
        }
    }

    internal static StoryPrompt Choices(string titleKey, RandomEventStoryBoardRuntime page, Action<RandomEventMessage> send) =>
        new(titleKey, page.storyBoardPtt.story, page.storyBoardPtt.picture, page.ChoiceGroups.Select(Option), index => send(new RandomEventMessageOptionChoice(index)))
        {
            Page = page,
        };

    internal static StoryPrompt Worship(string titleKey, RandomEventStoryBoardRuntime page, Action<RandomEventMessage> send)
    {
        int group = Deck.Count > 0 ? 1 : 0;
        return new(titleKey, page.storyBoardPtt.story, page.storyBoardPtt.picture, [Option(page.ChoiceGroups[group])], card => send(new RandomEventMessageWorshipCard(group, card)))
        {
            Page = page,
            WantsCard = group == 1,
        };
    }

    /// <summary>A page without buttons of its own gets one that ends the story.</summary>
    internal static StoryPrompt Sequence(string titleKey, RandomEventStoryBoardRuntime page, Action close) =>
        new(titleKey, page.storyBoardPtt.story, page.storyBoardPtt.picture, [new("story_go_on", "")], _ => close());

    private static StoryBoardUIOption Option(RandomEventStoryBoardChoiceGroup group) =>
        new(group.buttonString, group.description, group.allPreCheckPass());

    private void Send(int value) => Finish(done =>
    {
        answer(value);
        done();
    });
}
