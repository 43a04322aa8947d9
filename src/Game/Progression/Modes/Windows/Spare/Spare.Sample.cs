/*
 * Opens the rule window with its awards filled from the keys of the challenge drops and the award
 * toggle switched on.
 */
namespace Dusmere.Game;

internal sealed class ChallengeAwardItemSample : WindowSample<UIChallengeModeRule>
{
    protected override void Fill(UIChallengeModeRule window)
    {
        window.Awards.Show(window.Mode, ConfigureManager.Instance.GetAllChallengeDrops().Keys);
        window.Awards.TogAward.Value = true;
    }
}
