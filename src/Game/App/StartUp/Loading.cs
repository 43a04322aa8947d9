namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;
using Dusmere.Engine;
using Dusmere.SpritesUtils;

/// <summary>
/// The first scene: shows the logo, then brings the game up behind a bar, one step a frame, while the tables load on the
/// workers; the last step goes to the campsite.
/// </summary>
public sealed class Loading : Component, IInterfaceElement
{
    private const float BarTime = 0.2f;
    private const float ObstacleTime = 30;

    // The tables are one step more than the managers.
    private static readonly int progressTotal = StartSteps.All.Length + 1;

    private int progress;
    private Tween? filling;

    public LoadingUI loadingUI { get; set; } = null!;

    /// <summary>The bar and what moves around it.</summary>
    public SceneObject Loading2 { get; set; } = null!;

    public Image ImgFill { get; set; } = null!;

    public Label TextProgress { get; set; } = null!;

    public AlphaGroup logoCanvasGroup { get; set; } = null!;

    public float logoAppearTime { get; set; } = 0.5f;

    public float logoHoldingTime { get; set; } = 0.5f;

    /// <summary>Takes one step of the bar.</summary>
    public void NextStep()
    {
        progress++;
        filling?.Stop();
        filling = Tweens.To(() => ImgFill.Fill, ShowFill, (float)progress / progressTotal, BarTime).SetTarget(this);

        void ShowFill(float fill)
        {
            ImgFill.Fill = fill;
            TextProgress.Text = ((int)(fill * 100)).ToString(CultureInfo.InvariantCulture) + "%";
        }
    }

    public void ShowLoadingAnim()
    {
        Loading2.SetActive(true);
        loadingUI.ShowLoadingAnim();
    }

    public void HideLoadingAnim()
    {
        Loading2.SetActive(false);
        loadingUI.HideLoadAnim();
    }

    protected override void OnCreated()
    {
        LogTime.Init();
        GameConfig.Instance.Init();
        ScreenManager.Instance.Init();
        AudioManager.Instance.Init();
        Logger.DelectOldLogFilesInThread(this);
        UICheat.Init();
        HideLoadingAnim();
        StartRoutine(ConfigureManager.Instance.LoadGameConfigure());

        // What the menu and the camp show is unpacked by the workers while the logo stands.
        SpriteSets.Current.Upload("Title");
        Array.ForEach(["Warrior", "Effects", "icon"], SpritesLoader.Instance.LoadAtlas);
        StartRoutine(ShowLogo());
    }

    protected override void OnDestroyed() => PopupWindowManager.Instance.HidePopupWindow(true);

    private IEnumerator<Wait> ShowLogo()
    {
        logoCanvasGroup.Alpha = 0;
        logoCanvasGroup.FadeTo(1, logoAppearTime);
        yield return Wait.Seconds(logoAppearTime + logoHoldingTime);

        StartRoutine(CountryManager.Instance.CheckPing());
        yield return Wait.For(Load());
    }

    private IEnumerator<Wait> Load()
    {
        ShowLoadingAnim();
        yield return Wait.EndOfFrame;
        while (!ConfigureManager.Instance.allLoaded)
        {
            yield return Wait.EndOfFrame;
        }

        if (StartObstacle.Check() is { } obstacle)
        {
            yield return Wait.For(TellAndLeave(obstacle));
            yield break;
        }

        Analytics.AnalyticsManager.Instance.Init();
        Analytics.AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsStepFirstStartLoading());
        Finish("ConfigureManager init!");
        foreach (var step in StartSteps.All)
        {
            yield return Wait.EndOfFrame;
            step.Run();

            Finish(step.Name);
        }

        // The player sees the bar full.
        filling?.Complete();
        yield return Wait.EndOfFrame;
        LevelManager.Instance.LoadMenu(isFirst: true);
        Analytics.AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsStepFirstFinishLoading());
    }

    private IEnumerator<Wait> TellAndLeave(StartObstacle obstacle)
    {
        HideLoadingAnim();
        var texts = LocalizationManager.Instance;
        texts.Init();
        PopupWindowManager.Instance.ShowErrorWindow(TextForm.Fill(texts.GetString(obstacle.Key), obstacle.Place));

        // Nobody may be there to read it.
        for (float shown = 0; shown < ObstacleTime && PopupWindowManager.Instance.GetTopWindow() is not null; shown += Time.Delta)
        {
            yield return Wait.Seconds(0);
        }

        Host.Current?.Quit(1);
    }

    private void Finish(string label)
    {
        NextStep();
        LogTime.LogStepTime(label);
    }
}
