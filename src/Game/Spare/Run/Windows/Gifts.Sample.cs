/*
 * Builds example prompts for the two gift windows: a sealed gift from the first key of the reward
 * table, or a choice among all its keys. Each sample sets the account's start dust to 25 before it
 * makes its prompt.
 */
namespace Dusmere.Game;

using System.Linq;

internal sealed class UIInitialRewardPanelNewSample : PromptSample<UIInitialRewardPanelNew>
{
    protected override Prompt MakePrompt()
    {
        AccountDataManager.Instance.AccountData.startDust = 25;
        return new SealedGiftPrompt(Tables.GetAllInitialRewards().Keys.First());
    }
}

internal sealed class UIInitialRewardPanelSample : PromptSample<UIInitialRewardPanel>
{
    protected override Prompt MakePrompt()
    {
        AccountDataManager.Instance.AccountData.startDust = 25;
        return new GiftChoicePrompt(Tables.GetAllInitialRewards().Keys);
    }
}
