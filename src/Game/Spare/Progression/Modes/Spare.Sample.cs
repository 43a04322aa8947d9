/*
 * Fills the rule window's award tab with the challenge drops. The flip sample sets the mode first,
 * because the base Fill passes window.Mode on.
 */
namespace Dusmere.Game;

internal class ChallengeAwardItemSample : WindowSample<UIChallengeModeRule>
{
    protected override void Fill(UIChallengeModeRule window)
    {
        window.Awards.Show(window.Mode, ConfigureManager.Instance.GetAllChallengeDrops().Keys);
        // Comes after Show, which adds the toggle's listener.
        window.Awards.TogAward.Value = true;
    }
}

internal sealed class FlipAwardSample : ChallengeAwardItemSample
{
    protected override void Fill(UIChallengeModeRule window)
    {
        window.Mode = GameMode.FlipMode;
        base.Fill(window);
    }
}
