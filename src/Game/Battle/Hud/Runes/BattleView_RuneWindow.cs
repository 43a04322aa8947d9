/*
 * Shows the hero's runes page by page and jolts an icon when its rune acts. A newly gained rune
 * makes it read the whole list again; turning a page only rebuilds the icons from the list already
 * held. Both ways go through Turn, which keeps the page in range before anything is drawn.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The strip of the hero's runes, a few to a page. A rune jumps when it acts.</summary>
public sealed class BattleView_RuneWindow : Component, IInterfaceElement
{
    private readonly List<BattleRuneItem> shown = [];
    private List<Rune> runes = [];
    private int page;

    public int PerPageRuneCount { get; set; } = 5;

    public SceneObject BtnLastPage { get; set; } = null!;

    public SceneObject BtnNextPage { get; set; } = null!;

    /// <summary>
    /// Counted from 0. With five to a page, 10 runes give 9 / 5 = 1 and 11 give 10 / 5 = 2; the
    /// lower bound keeps an empty list on page 0.
    /// </summary>
    private int LastPage => int.Max(0, (runes.Count - 1) / PerPageRuneCount);

    public void Turn(int pages)
    {
        // The argument is a step from the current page, and steps past either end stop there.
        page = int.Clamp(page + pages, 0, LastPage);
        ShowListsObj();
        FreshPageBtn();
    }

    protected override void OnStarted()
    {
        ShowLeftRunes();
        this.Listen(DataChangeType.OnBattleRuneTrigger, ExcuteRuneTriggerView);
        this.Listen(DataChangeType.OnGetRune, ShowLeftRunes);
    }

    private void ShowListsObj()
    {
        shown.ForEach(static item => item.Object.DestroyNow());
        shown.Clear();
        shown.AddRange(runes.Skip(page * PerPageRuneCount).Take(PerPageRuneCount)
            .Select(rune => BattleRuneItem.CreateRuneObj(rune, Object)));
    }

    private void FreshPageBtn()
    {
        BtnLastPage.SetActive(page > 0);
        BtnNextPage.SetActive(page < LastPage);
        // The new icons have just become children of this same object, so the button's place among
        // them is set again after each rebuild.
        BtnNextPage.MoveToFront();
    }

    private void ShowLeftRunes()
    {
        runes = FightingRunes.Listed(0, 1, 2);
        // A step of 0 stays on the page but redraws it, and pulls it back if the list has become
        // shorter.
        Turn(0);
    }

    private void ExcuteRuneTriggerView(DataChangeType type, object[] paras)
    {
        // Only icons on the current page can jump; a rune on another page acts without a sign
        // here.
        foreach (var item in shown)
        {
            if (paras is [int number] && FightingRunes.Answers(item.Row, number))
            {
                item.Icon.Object.Jolt(0.7f);
            }
        }
    }
}
