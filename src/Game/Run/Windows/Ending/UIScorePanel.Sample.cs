/*
 * Shows the score panel for a first pass that was won, once SampleHero.Season has run.
 */
namespace Dusmere.Game;

internal sealed class UIScorePanelSample : PromptSample<UIScorePanel>
{
    protected override Prompt MakePrompt()
    {
        SampleHero.Season();
        return new ScoreNotice(isFirstPass: true, isWin: true);
    }
}
