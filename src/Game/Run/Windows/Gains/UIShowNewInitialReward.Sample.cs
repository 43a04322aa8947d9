/*
 * Shows the first initial reward of the tables, so they must hold at least one.
 */
namespace Dusmere.Game;

using System.Linq;

internal sealed class UIShowNewInitialRewardSample : PromptSample<UIShowNewInitialReward>
{
    protected override Prompt MakePrompt() => new InitialRewardNotice(Tables.GetAllInitialRewards().Values.First());
}
