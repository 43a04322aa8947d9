namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The guide book: a film and a page about the way on its first tab, the pages about the run's hero on the second.</summary>
[TemplatePath("PlayerInfoPage/GuidePlayerInfoPage")]
public sealed class AdventureGuideWindow : PopupWindow
{
    private const string Film = "/Newer.avi.bytes";
    private const float selectedTextSize = 1.2f;

    /// <summary>The book lies open before its film begins: both at once would hold a frame up.</summary>
    private const float OpeningTime = 0.3f;

    private const float WidestUnscaled = 2;

    private Tween? beginning;
    private SceneObject? heroPages;
    private List<SceneObject> Pages = [];
    private int CurrentPageIndex;

    public AdventureGuideWindow() => isOpaque = isHideSecene = isHideMainUI = false;

    public SceneObject Book { get; set; } = null!;

    public SceneObject ExplorePage { get; set; } = null!;

    public Button ForwardPageBtn { get; set; } = null!;

    public Button NextPageBtn { get; set; } = null!;

    public Toggle toggleExplore { get; set; } = null!;

    public Toggle toggleJob { get; set; } = null!;

    public LocalizedText TextJob { get; set; } = null!;

    public RawImage rawImage { get; set; } = null!;

    public Color selectedColor { get; set; } = Color.White;

    public Color unSelectedColor { get; set; } = Color.White;

    [NotAuthored]
    public Job_Type Job { get; set; } = Job_Type.Warrior;

    /// <summary>The book opens by itself on a first tale, which is the warrior's. Any other hero only uses that opening up.</summary>
    public static void ShowAdventureGuide()
    {
        if (!NewbieGuideManager.Instance.IsShowAdventureGuideWindow)
        {
            NewbieGuideManager.Instance.IsShowAdventureGuideWindow = true;
            if (JobDataExtern.isWarrior(PlayerData.Instance.JobData))
            {
                Show();
            }
        }
    }

    public static void Show() =>
        PopupWindowManager.Instance.showPopupWindow<AdventureGuideWindow>()?.Job = JobDataExtern.JobType(PlayerData.Instance.Job);

    public void HideHeroDetailPop() => Close();

    public void Turn(int pages) => ShowPage(CurrentPageIndex + pages);

    protected override void OnStarted()
    {
        if (Screen.Current.Ratio > WidestUnscaled)
        {
            Book.LocalScale = new Vector3((1 / Screen.Current.Ratio) + 0.5f);
        }

        TextJob.SetTextByKey($"UI{Job}GuideBook");
        toggleJob.Changed.Add(ShowTab);
        AtEnd(MovieManager.Instance.Stop);
        ShowTab(isJob: false);
    }

    private void ShowTab(bool isJob)
    {
        Dress(toggleExplore, !isJob);
        Dress(toggleJob, isJob);
        ExplorePage.SetActive(!isJob);

        // Most openings never come to the hero's pages, which take a while to make. The last of them is the first to be read.
        if (isJob && OfferedJobs.Include(Job))
        {
            heroPages ??= Templates.Current.Find($"Newbie/Pages/{Job}")?.Make($"{Job}", ExplorePage.Parent);
        }

        heroPages?.SetActive(isJob);
        Pages = isJob && heroPages is not null ? [.. Enumerable.Reverse(heroPages.Children)] : [];
        ShowPage(0);
        beginning?.Stop();
        if (isJob)
        {
            MovieManager.Instance.Stop();
            rawImage.Object.SetActive(false);
        }
        else
        {
            beginning = Tweens.Delay(OpeningTime, () =>
                MovieManager.Instance.PlayOnImage(Film, rawImage, isLoop: true, isStopBgm: false)).SetTarget(this);
        }
    }

    private void ShowPage(int index)
    {
        CurrentPageIndex = int.Clamp(index, 0, int.Max(0, Pages.Count - 1));
        foreach (var (place, page) in Pages.Index())
        {
            page.SetActive(place == CurrentPageIndex);
        }

        ForwardPageBtn.Object.SetActive(CurrentPageIndex > 0);
        NextPageBtn.Object.SetActive(CurrentPageIndex < Pages.Count - 1);
    }

    private void Dress(Toggle tab, bool isOn)
    {
        var label = tab.Object.GetBelow<Label>()!;
        label.Color = isOn ? selectedColor : unSelectedColor;
        label.Object.LocalScale = new Vector3(isOn ? selectedTextSize : 1);
    }
}
