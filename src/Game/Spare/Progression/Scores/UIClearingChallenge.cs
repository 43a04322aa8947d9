namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>The older end of a challenge: its reward, the way home, and another try.</summary>
[TemplatePath("PopWindow/ClearingPanelChallenge")]
public sealed class UIClearingChallenge : PopupWindow
{
    private bool isLeaving;

    // Behind it lies a battle that is over.
    public UIClearingChallenge() => (isOpaque, CanCloseByBackKey) = (false, false);

    public bool IsWin { get; set; }

    /// <summary>A row of the challenge's rewards; none is left when there is no such row.</summary>
    public int RewardId { get; set; }

    public OutcomeStage Stage { get; set; } = null!;

    public LocalizedText TitleText { get; set; } = null!;

    /// <summary>Each of the two parts has its own button for the way home.</summary>
    public SceneObject WinPart { get; set; } = null!;

    public SceneObject LosePart { get; set; } = null!;

    public SceneObject UnlockAllTip { get; set; } = null!;

    public ChallengeAwardItem Reward { get; set; } = null!;

    public CardItem Card { get; set; } = null!;

    public LocalizedText AgainText { get; set; } = null!;

    public void GoHome()
    {
        if (!isLeaving)
        {
            isLeaving = true;
            ChallengeEnd.GoHome();
        }
    }

    public void Again() => isLeaving = isLeaving || ChallengeEnd.TryAgain();

    protected override void OnStarted()
    {
        OutcomeStage.Sound(IsWin);
        Stage.Show(AccountDataManager.Instance.CurrentJob!, IsWin);
        TitleText.SetTextByKey(IsWin ? "UIChallengeReward" : "UITitleChallengeLose");
        AgainText.SetTextByKey("UIChallengeAgain", ChallengeEnd.Price > 0 ? " " + ChallengeEnd.Price.ToDustStr() : "");
        WinPart.SetActive(IsWin);
        LosePart.SetActive(!IsWin);
        var row = ConfigureManager.Instance.GetAllChallengeDrops().GetValueOrDefault(RewardId);
        UnlockAllTip.SetActive(row is null);
        Reward.Object.SetActive(row is not null);
        if (row is { isCardPrefab: not 0 })
        {
            Reward.Icon.Enabled = false;
            Reward.NameText.SetTextByKey(row.name);
            Card.Object.SetActive(true);
            Card.ShowCard(row.toCardId);
        }
        else if (row is not null)
        {
            Reward.Show(row);
        }
    }
}
