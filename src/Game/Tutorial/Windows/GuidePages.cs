/*
 * Leads the player through a list of pages with one button. Each click runs Turn, which swaps the
 * page or, after the last, ends the guide step, and then tells the subclass through OnTurned which
 * page was read.
 */
namespace Dusmere.Guide.UI;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>Several things said one after the other, each with a thing of its own to point at. The last click ends the step.</summary>
public abstract class GuidePages : GuideWindow
{
    /// <summary>
    /// The page on show, from 0. Turn never switches on page 0, so the template must have it
    /// visible.
    /// </summary>
    private int index;

    public List<SceneObject> Pages { get; set; } = [];

    public Button button { get; set; } = null!;

    protected override Button Next => button;

    protected override void OnStarted() => button.Click.Add(Turn);

    /// <summary>The page has been read.</summary>
    protected virtual void OnTurned(int page)
    {
    }

    private void Turn()
    {
        // With three pages the clicks make index 1, 2 and 3: two swaps, then the end of the step.
        // Further clicks match neither branch, so the step is ended once, but OnTurned still runs.
        int read = index++;
        if (index < Pages.Count)
        {
            Pages[read].SetActive(false);
            Pages[index].SetActive(true);
            LetRead();
        }
        else if (index == Pages.Count)
        {
            Manager.EndCurrentStep();
        }

        OnTurned(read);
    }
}

[TemplatePath("Guide/GuideMonsterCard")]
public sealed class GuideTipMonsterCard : GuidePages;

[TemplatePath("Guide/GuidePlayerAction")]
public sealed class GuidePlayerAction : GuidePages;

[TemplatePath("Guide/GuideUIMonsterHorror")]
public sealed class GuideUIMonsterHorror : GuidePages;

[TemplatePath("Guide/GuideUiTipLevelUp")]
public sealed class GuideUiTipLevelUp : GuidePages
{
    protected override void OnStarted()
    {
        Debug.Log("#Guide# GuideUiTipLevelUp window Start!");
        base.OnStarted();
    }

    protected override void OnTurned(int page)
    {
        // Pages count from 0: leaving the second picks gift 0, leaving the third confirms it.
        if (page is 1 or 2)
        {
            EventCenter.instance.Raise(page == 1 ? new GuideEventSelectLevelupGift(0) : new GuideEventConfirmLevelupGift());
        }
    }
}
