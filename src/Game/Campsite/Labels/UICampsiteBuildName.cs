namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.InAppPurchase;
using Dusmere.QellData;

/// <summary>The name above a building, with a red dot when something waits inside.</summary>
public sealed class UICampsiteBuildName : Component
{
    private const float PlateMargin = 0.4f;

    public CampsiteBuildType BuildName { get; set; }

    public LocalizedWorldText TextName { get; set; } = null!;

    /// <summary>The plate behind the name; as wide as the text needs.</summary>
    public Shape TextBg { get; set; } = null!;

    public SceneObject RedPoint { get; set; } = null!;

    protected override void OnCreated()
    {
        this.Listen<CampsiteUiEventRefreshRedPoint>(OnRefresh);
        this.Listen<CampEventCloseClick>(Hide);
        this.Listen<CampEventRecoverClick>(Show);
    }

    protected override void OnStarted()
    {
        TextName.SetTextByKey(BuildName switch
        {
            CampsiteBuildType.AD => "UIShopLuckWheel",
            CampsiteBuildType.Challenges => "UITaleChallenge",
            _ => $"Build{BuildName}",
        });
        FitPlate();
        SetRedPoint();
    }

    private void FitPlate()
    {
        float text = TextName.Layout.Measure().X * TextName.Object.LocalScale.X / SceneText.UnitsPerSpace;
        TextBg.Width = Math.Max(TextBg.Width, text + PlateMargin);
        RedPoint.LocalPosition = RedPoint.LocalPosition with { X = TextBg.Width / 2 };
    }

    /// <summary>A name tells where to tap; while taps do nothing it would only stand before what is shown instead.</summary>
    private void Hide(CampEventCloseClick e) => Object.SetActive(false);

    private void Show(CampEventRecoverClick e) => Object.SetActive(true);

    private void OnRefresh(CampsiteUiEventRefreshRedPoint e) => SetRedPoint();

    private void SetRedPoint() => RedPoint.SetActive(BuildName switch
    {
        CampsiteBuildType.DailyTask => HasTaskNews(AccountDataManager.Instance.AccountData),
        CampsiteBuildType.Cenotaph => AchievementManager.Instance.HasRewardToTake(),
        CampsiteBuildType.Businessman => ShopItemManager.Instance.HasGiftToTake(),
        _ => false,
    });

    private static bool HasTaskNews(AccountData account) => account.HasWatchedNewTask == 0
        || account.DailyTaskData.Exists(static task => task.HasComplete != 0 && task.HasGetReward == 0);
}
