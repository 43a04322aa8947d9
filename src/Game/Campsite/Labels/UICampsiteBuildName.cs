namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>The name above a building, with a red dot when something waits inside.</summary>
public sealed class UICampsiteBuildName : Component
{
    public CampsiteBuildType BuildName { get; set; }

    public SceneText? TextName { get; set; }

    /// <summary>The plate behind the name; as wide as the text needs.</summary>
    public Shape? TextBg { get; set; }

    public SceneObject? RedPoint { get; set; }

    protected override void OnCreated() => EventCenter.instance.AddListener<CampsiteUiEventRefreshRedPoint>(OnRefresh);

    protected override void OnDestroyed() => EventCenter.instance.RemoveListener<CampsiteUiEventRefreshRedPoint>(OnRefresh);

    protected override void OnStarted()
    {
        string key = BuildName switch
        {
            CampsiteBuildType.AD => "UIShopLuckWheel",
            CampsiteBuildType.Challenges => "UITaleChallenge",
            _ => $"Build{BuildName}",
        };
        if (TextName is not null)
        {
            TextName.Text = LocalizationManager.Instance.GetString(key);
            if (TextBg is not null)
            {
                TextBg.Width = (TextName.Layout.Measure().X / SceneText.UnitsPerSpace) + 0.4f;
            }
        }

        SetRedPoint();
    }

    private void OnRefresh(CampsiteUiEventRefreshRedPoint e) => SetRedPoint();

    private void SetRedPoint() => RedPoint?.SetActive(BuildName switch
    {
        CampsiteBuildType.DailyTask => HasTaskNews(AccountDataManager.Instance.AccountData),
        CampsiteBuildType.Cenotaph => AchievementManager.Instance.HasRewardToTake(),
        _ => false,
    });

    private static bool HasTaskNews(AccountData account) => account.HasWatchedNewTask == 0
        || account.DailyTaskData.Exists(static task => task.HasComplete != 0 && task.HasGetReward == 0);
}
