namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A second tab for the rules of a mode, with its rewards. The gate never shows it.</summary>
public sealed class ModeAwardTabs : Component, IInterfaceElement
{
    public SceneObject RulePart { get; set; } = null!;

    public UIContainer AwardPart { get; set; } = null!;

    public Toggle TogAward { get; set; } = null!;

    /// <param name="AwardIds">The challenge's rewards; the flip has but one.</param>
    public void Show(GameMode mode, IEnumerable<int> AwardIds)
    {
        Object.SetActive(true);
        TogAward.Changed.Add(isOn => FreshToggle(mode, isOn, AwardIds));
    }

    private void FreshToggle(GameMode mode, bool isAward, IEnumerable<int> ids)
    {
        RulePart.SetActive(!isAward);
        AwardPart.Object.SetActive(isAward);
        if (isAward && mode == GameMode.FlipMode)
        {
            AwardPart.Fresh(1, static (item, _) => item.Get<ChallengeAwardItem>()!.ShowFlipReward());
        }
        else if (isAward)
        {
            var rows = ids.Select(ConfigureManager.Instance.GetChallengeDrop).OfType<ChallengeDrop>();
            AwardPart.Fresh(rows, static (item, row, _) => item.Get<ChallengeAwardItem>()!.Show(row));
        }
    }
}
