namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Guide;

/// <summary>
/// The older HUD of a battle. Entry, mask, menu and catching up are those of today's; it has plainer bars, counts the monster's
/// piles too, opens the record of the rounds, and says in a box of its own that the fight is won.
/// </summary>
public sealed class BattleUI : BattleUINew
{
    /// <summary>What <c>--window BattleUI</c> shows when no fight is named.</summary>
    public const string SampleFight = "warrior:1101";

    private const string SceneName = "OlderBattleScene";

    public Button playerDiscard { get; set; } = null!;

    public Button enemyDiscard { get; set; } = null!;

    public Label TextEnemyDeck { get; set; } = null!;

    public Label TextEnemyGrave { get; set; } = null!;

    public SceneObject enermyStun { get; set; } = null!;

    public SceneObject OppoBuffPanel { get; set; } = null!;

    public Vector2 StunShowOppoBuffPanelPosition { get; set; }

    public Vector2 StunHideOppoBuffPanelPosition { get; set; }

    /// <summary>One for each page of the book, from the first on.</summary>
    public List<SceneObject> newBg { get; set; } = [];

    public SceneObject BtnBattleInfo { get; set; } = null!;

    /// <summary>Its icons have a movement for each speed: "speed1" and "speed2".</summary>
    public SceneObject BattleSpeed { get; set; } = null!;

    public Label TextSpeed { get; set; } = null!;

    public string[] speedDescArray { get; set; } = ["X1", "X2"];

    /// <summary>From now on the battles of this game are fought in the scene that has this HUD.</summary>
    public static void UseInAllBattles() =>
        GameLoop.Current.Scenes.Source = static name => Templates.Current.FindScene(name == LevelManager.BattleScene ? SceneName : name);

    /// <summary>Opens the older end of a run, which pays and goes home by itself.</summary>
    public static void ShowBill(bool isWin)
    {
        if (PopupWindowManager.Instance.showPopupWindow<UIClearningSucceed>() is { } bill)
        {
            (bill.scoreData, bill.chapter, bill.IsWin) = (PlayerData.Instance.Job._score, PlayerData.Instance.currentChapter, isWin);
        }
    }

    public static void OnBtnBattleInfo()
    {
        if (Battle.Skills.IsHerosMove)
        {
            PopupWindowManager.Instance.showPopupWindow<BattleInfoWindow>();
        }
    }

    public void OnBtnNextSpeed()
    {
        BattleAnimData.Instance!.Speed++;
        SetSpeed();
    }

    protected override void OnCreated()
    {
        playerDiscard.Click.Add(static () => DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnClickPlayerDiscard, true));
        enemyDiscard.Click.Add(static () => DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnClickPlayerDiscard, false));
        BtnBattleInfo.Get<Button>()!.Click.Add(OnBtnBattleInfo);
        BtnBattleInfo.SetActive(!GuideManager.Instance.IsGuiding);
        this.Listen(DataChangeType.OnRefreshCardNum, OnRefreshCardNum);
        this.Listen<BattleEventAfterLoadBattleSkill>(Arrange);
    }

    protected override void OnStarted() => SetSpeed();

    protected override void ShowRewardUI(BattleEventBattleEnd end)
    {
        if (end.Result.isWin == 1 && PopupWindowManager.Instance.showPopupWindow<BattleRewardUI>() is { } reward)
        {
            reward.SetInfo(end.Result.rewardMonId);
            reward.OnBack = () => CloseProcess(end);
            return;
        }

        if (end.Result is { isWin: 0, isEscape: 0 } && !Battle.IsAbandon)
        {
            OlderDefeat.RollBackWithoutRevival();
        }

        base.ShowRewardUI(end);
    }

    private void CloseProcess(BattleEventBattleEnd end)
    {
        Debug.Log("Close the Reward window!");
        if (OlderVictory.PassChapter(end))
        {
            ShowBill(isWin: true);
        }
        else
        {
            base.ShowRewardUI(end);
        }
    }

    private void Arrange()
    {
        int page = PlayerData.Instance.currentDung?.secene ?? 0;
        for (int i = 0; i < newBg.Count; i++)
        {
            newBg[i].SetActive(i == page - 1);
        }

        enermyStun.SetActive(BattleUI_EnemyDizzness.IsShownIn(Battle));
        OppoBuffPanel.GetOrAddRect().AnchoredPosition = enermyStun.ActiveSelf
            ? StunShowOppoBuffPanelPosition
            : StunHideOppoBuffPanelPosition;
    }

    private void SetSpeed()
    {
        int index = BattleAnimData.Instance!.Speed;
        TextSpeed.Text = speedDescArray[index];
        BattleSpeed.CompleteAnimations(below: true);
        BattleSpeed.RestartAnimations($"speed{index + 1}", below: true);
    }

    // The hero's piles count for themselves, and complain of a faulty notice.
    private void OnRefreshCardNum(DataChangeType type, object[] paras)
    {
        if (paras is [false, CardLocation location, int count])
        {
            (location == CardLocation.Deck ? TextEnemyDeck : TextEnemyGrave).Tell($"{count}");
        }
    }
}
