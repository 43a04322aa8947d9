/*
 * Offers a level's runes and, where the prompt allows it, a paid reroll of them. Each slip hands
 * its rune's ID to Prompt.Take, and RefreshEquip asks with the price before it calls
 * Prompt.Reroll.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Guide;

/// <summary>A level's runes of the skill tree.</summary>
[TemplatePath("PopWindow/LevelUpPanelSelectTalent")]
public sealed class UIPlayerUpdateAwardPanelSelectSkill : PromptWindow<LevelRunePrompt>
{
    public LevelUpPage Page { get; set; } = null!;

    public Button BtnRefresh { get; set; } = null!;

    public Label RefreshText { get; set; } = null!;

    public void RefreshEquip() => RunAsking.BeforePaying(RunAsking.Text("UIConfirmRefreshRunes", Prompt.CostCoin), Prompt.Reroll);

    protected override void OnStarted()
    {
        // Kept out of Show, so that calling Show again renews runes and price without replaying
        // the level-up sound and the growth of life.
        Page.Show(Prompt);
        base.OnStarted();
        EventCenter.instance.Raise(new GuideEventLevelUp());
    }

    protected override void Show()
    {
        BtnRefresh.Object.SetActive(Prompt.CanReroll);
        RefreshText.Text = RunAsking.Text("UIRefresh") + " " + Prompt.CostCoin.ToCoinStr();
        Page.Offers.Fresh(Prompt.Runes, (item, rune, place) =>
        {
            var slip = item.Get<UpdateAwardItem>()!;
            slip.Offer("Offer" + place, () => Prompt.Take(rune.ID));
            slip.ShowItem(rune);
        });
    }
}
