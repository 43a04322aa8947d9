namespace Dusmere.Game;

/// <summary>The gift for the start of the run.</summary>
[TemplatePath("PopWindow/ShowIntialReward")]
public sealed class UIShowNewInitialReward : ShowcaseWindow<InitialRewardNotice>
{
    protected override void Show() =>
        View.Show(
            RunIcons.Find("InitialReward", Prompt.Reward.icon),
            RunAsking.Text(Prompt.Reward.name ?? ""),
            RunAsking.Text(Prompt.Reward.desc ?? ""));
}
