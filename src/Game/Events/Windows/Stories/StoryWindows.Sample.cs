/*
 * Builds prompts that show the story book and the card choice at their fullest, for samples of
 * these windows. The three story samples first search the game's tables for a fitting page, so the
 * page shown changes with the data. Their choice callback is empty, so choosing an option leads
 * nowhere.
 */
namespace Dusmere.Game;

using System.Linq;

/// <summary>The wordiest page that has three buttons, for a hero who can afford little.</summary>
internal sealed class StoryBoardUIControllerSample : PromptSample<StoryBoardUIController>
{
    public override string? WayOut => null;

    public override bool StaysAtBackKey => true;

    protected override Prompt MakePrompt()
    {
        Run.Hero.coin = 10;
        // Only the opening page of each story competes.
        var story = Tables.GetAllRandomEvents().Values.MaxBy(static row => Length(Tables.GetStoryBoard(row.startStoryboard)!))!;
        return new RandomEventOptionaUIManager(
            story.name!,
            RandomEventStoryBoardManager.Instance.GetPage(story.startStoryboard)!,
            static _ => { });
    }

    /// <summary>
    /// Measures the texts as shown, not their keys; an absent key or text counts 0.
    /// </summary>
    private static int Length(ProtoConfig.StoryBoard page) =>
        new[] { page.story, page.choiceDescription1, page.choiceDescription2, page.choiceDescription3 }
            .Sum(static key => StoryBoardUIController.TextOrNone(key ?? "").Length);
}

/// <summary>A page that offers something together with a curse.</summary>
internal sealed class CurseOnOfferSample : PromptSample<StoryBoardUIController>
{
    public override string? WayOut => null;

    public override bool StaysAtBackKey => true;

    protected override Prompt MakePrompt()
    {
        var board = RandomEventStoryBoardManager.Instance;
        // First throws when no story opens on a page with a choice that gives a card.
        var story = Tables.GetAllRandomEvents().Values
            .First(row => board.GetPage(row.startStoryboard)!.GetChoiceGroups().Exists(static group => group.GivenCard != 0));
        return new RandomEventOptionaUIManager(story.name!, board.GetPage(story.startStoryboard)!, static _ => { });
    }
}

/// <summary>A hero at the highest level before the wordiest choice that has a remark for him.</summary>
internal sealed class ChoiceInVainSample : PromptSample<StoryBoardUIController>
{
    public override string? WayOut => null;

    public override bool StaysAtBackKey => true;

    protected override Prompt MakePrompt()
    {
        Run.Hero.level = Tables.GetMaxPlayerLevel();
        // A page ranks by its longest single choice. DefaultIfEmpty makes a page without choices
        // count 0, where Max alone would throw.
        var page = Tables.GetAllStoryBoard().Keys.Select(static id => RandomEventStoryBoardManager.Instance.GetPage(id)!)
            .MaxBy(static page => page.GetChoiceGroups().Select(Length).DefaultIfEmpty().Max())!;
        // The whole-number quotient of the page's ID is looked up as its story: page 1203 would
        // lead to story 12.
        return new RandomEventOptionaUIManager(Tables.GetRandomEvent(page.storyBoardPtt.ID / 100)!.name!, page, static _ => { });
    }

    /// <summary>
    /// A choice without a remark counts 0, however long its description, so one with a remark is
    /// preferred.
    /// </summary>
    private static int Length(RandomEventStoryBoardChoiceGroup button) => button.Remark.Length == 0
        ? 0
        : StoryBoardUIController.TextOrNone(button.description).Length + StoryBoardUIController.TextOrNone(button.Remark).Length;
}

internal sealed class UICardChioceSample : PromptSample<UICardChioce>
{
    public override string? WayOut => null;

    public override bool StaysAtBackKey => true;

    protected override Prompt MakePrompt() => new DiscoverPrompt([.. SampleCards.Ids(2), SampleCards.Wordy.id]);
}
