/*
 * Opens the summary for a seasoned sample hero, with isJustShare set so that neither film nor
 * score comes first.
 */
namespace Dusmere.Game;

internal sealed class UIPassShareSample : PromptSample<UIPassShare>
{
    public override string? WayOut => null;

    public override bool StaysAtBackKey => true;

    protected override Prompt MakePrompt()
    {
        SampleHero.Season();
        return new ChapterClearPrompt();
    }

    protected override void Fill(UIPassShare window) => window.isJustShare = true;
}
