/*
 * Lists the work that brings up the game's managers, as named steps that run from top to bottom.
 * Loading runs one step a frame behind its bar, while MainScene runs them all at once when the
 * tables are not loaded yet. StartStep.Run catches and logs an exception, so later steps still run
 * after a failed one and may find its work undone.
 */
namespace Dusmere.Game;

/// <summary>What has to be ready before the campsite opens, in order. Each step may rely on those before it.</summary>
internal static class StartSteps
{
    /// <summary>
    /// The order matters: AudioManager, for example, takes the saved volumes only if
    /// AccountDataManager has loaded the account before it. Loading also counts the entries for its
    /// bar: 22 steps and one for the tables make 23, so each moves it by about 4.3 percent.
    /// </summary>
    public static readonly StartStep[] All =
    [
        new("CrashReport Init", static () => CrashReportInitialize.Init()),
        new("LocalizationManager init!", static () => LocalizationManager.Instance.Init()),
        new("RuleMessages Init", static () => RuleMessages.Init()),
        new("RunStage Init", static () => RunStage.Current = new ScreenRunStage()),
        new("DiffCultyManager Init", static () => Difficulty.DiffCultyManager.Instance.Init()),
        new("AccountDataManager init!", static () => AccountDataManager.Instance.Init()),
        new("DataCenter init", static () => DataCenter.Instance.Init()),
        new("LevelManager init!", static () => LevelManager.Instance.Init()),
        new("IllustrateManager init!", static () => IllustrateManager.Instance.Init()),
        new("AchievementManager init!", static () => AchievementManager.Instance.Init()),
        new("MapDataManager init!", static () => MapDataManager.Instance.Init()),
        new("RandomEventsManager Init!", static () => RandomEventsManager.Instance.Init()),
        new("AudioManager Init!", static () => AudioManager.Instance.Init()),
        new("TipWindowManager Init!", static () => TipWindowManager.Instance.Init()),
        new("Scoremanager Init", static () => ScoreManager.Instance.Init()),
        new("CardManager Init", static () => CardManager.Instance.Init()),
        new("Guidemanager Init", static () => Guide.GuideManager.Instance.Init()),
        new("ShopItemManager Init", static () => InAppPurchase.ShopItemManager.Instance.Init()),
        new("Services Init", static () => StartServices()),
        new("SpritesLoader Init", static () => SpritesUtils.SpritesLoader.Instance.Init()),
        new("DailyTaskManager Init", static () => DailyTaskManager.Instance.Init()),
        new("NewScoreManager Init", static () => NewScoreManager.Instance.Init()),
    ];

    /// <summary>Nothing waits for any of them.</summary>
    private static void StartServices()
    {
        // These four share one step, so an exception in one is logged as "Services Init" and those
        // after it are not started.
        Social.OrvNativeShare.Instance.Init();
        CloudStoreManager.Instance.Init();
        Operation.PelqData.Instance.Init();
        JsonDataManager.Instance.Init();
    }
}
