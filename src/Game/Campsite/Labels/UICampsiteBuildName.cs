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

    protected override void OnCreated()
    {
        EventCenter bus = EventCenter.instance;
        bus.AddListener<CampsiteUiEventRefreshRedPoint>(OnRefresh);
        bus.AddListener<CampEventCloseClick>(Hide);
        bus.AddListener<CampEventRecoverClick>(Show);
    }

    protected override void OnDestroyed()
    {
        EventCenter bus = EventCenter.instance;
        bus.RemoveListener<CampsiteUiEventRefreshRedPoint>(OnRefresh);
        bus.RemoveListener<CampEventCloseClick>(Hide);
        bus.RemoveListener<CampEventRecoverClick>(Show);
    }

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
                if (RedPoint is not null)
                {
                    RedPoint.LocalPosition = RedPoint.LocalPosition with { X = TextBg.Width / 2 };
                }
            }
        }

        SetRedPoint();
    }

    /// <summary>A name tells where to tap; while taps do nothing it would only stand before what is shown instead.</summary>
    private void Hide(CampEventCloseClick e) => Object.SetActive(false);

    private void Show(CampEventRecoverClick e) => Object.SetActive(true);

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
