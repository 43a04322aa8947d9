/*
 * Gives the rule window its place for the award tabs.
 */
namespace Dusmere.Game;

public sealed partial class UIChallengeModeRule
{
    public ModeAwardTabs Awards { get; set; } = null!;
}
