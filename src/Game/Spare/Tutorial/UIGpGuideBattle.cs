/*
 * Pages through a short explanation, showing one page at a time. nowPageIndex is the only state:
 * Turn changes it, and FreshUi derives the visible page and both buttons from it.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>A battle explained on a few pages. It leaves the fighters a moment to come in.</summary>
[TemplatePath("PopWindow/Gp_NoviceGuide_Battle")]
public sealed class UIGpGuideBattle : PopupWindow
{
    private const float EntrySeconds = 1.5f;

    private int nowPageIndex;

    public UIGpGuideBattle() => isOpaque = false;

    public List<SceneObject> Pages { get; set; } = [];

    public SceneObject MainPanel { get; set; } = null!;

    public Button BtnNext { get; set; } = null!;

    public Button BtnLast { get; set; } = null!;

    public void Turn(int pages)
    {
        // Turning past either end stays there: with 3 pages, index 2 and a turn of 1 give 2. At
        // least one page is needed, as int.Clamp throws when its maximum is below its minimum.
        nowPageIndex = int.Clamp(nowPageIndex + pages, 0, Pages.Count - 1);
        FreshUi();
    }

    protected override void OnStarted()
    {
        MainPanel.SetActive(false);
        TimerManager.Instance.addDelayTimerf(EntrySeconds, _ => MainPanel.SetActive(true), this);
        // Runs while the panel is still hidden, so the right page is ready when it appears.
        FreshUi();
    }

    private void FreshUi()
    {
        foreach (var (index, page) in Pages.Index())
        {
            page.SetActive(index == nowPageIndex);
        }

        BtnLast.Object.SetActive(nowPageIndex > 0);
        BtnNext.Object.SetActive(nowPageIndex < Pages.Count - 1);
    }
}
