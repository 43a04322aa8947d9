/*
 * Loads the job's cards and runes on start and shows one of two pages, chosen by IsShowCard, which
 * must therefore be set earlier. The card page is finished at once. On the rune page the pager
 * calls ShowRune to fill the grid, and a pick in the grid goes to ShowRuneDetail, which notes the
 * rune in SelectRune. The choice stays inside the window until Select writes it to the job.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The book from which the current job picks the rune that it begins every run with. Its card page only shows the card.</summary>
[TemplatePath("Zhucaidan/InheritBook")]
public sealed class UIShowInherit : PopupWindow
{
    private const int Rows = 2;

    /// <summary>
    /// Ids for which See returned true when the page was built. The cells are filled through a
    /// callback, so the answer is kept here instead of being asked for again.
    /// </summary>
    private readonly List<int> seenJustNow = [];
    /// <summary>
    /// The runes in the grid now. A picked place is an index into this list and not into AllRunes.
    /// </summary>
    private List<InheriteData> page = [];

    public UIShowInherit() => isOpaque = false;

    public bool IsShowCard { get; set; } = true;

    /// <summary>Runs when a choice has been confirmed.</summary>
    [NotAuthored]
    public Action? EquipChanged { get; set; }

    public SceneObject CardWindow { get; set; } = null!;

    public CardItem Card { get; set; } = null!;

    public LocalizedText CardText { get; set; } = null!;

    public SceneObject RuneWindow { get; set; } = null!;

    public RecycledGrid RuneGrid { get; set; } = null!;

    public PageTurner Pager { get; set; } = null!;

    public SceneObject Detail { get; set; } = null!;

    public RuneBookItemView DetailRune { get; set; } = null!;

    public Label DetailRuneDesc { get; set; } = null!;

    /// <summary>The rune that the job has now.</summary>
    public PreviewTalentItem Inherited { get; set; } = null!;

    public List<InheriteData> AllCards { get; private set; } = [];

    public List<InheriteData> AllRunes { get; private set; } = [];

    /// <summary>
    /// Starts as the job's present rune, so confirming without a pick keeps that one.
    /// </summary>
    public int SelectRune { get; private set; }

    private static JobData Job => AccountDataManager.Instance.CurrentJob!;

    public void ShowRuneDetail(Rune rune)
    {
        SelectRune = rune.ID;
        Detail.SetActive(true);
        DetailRune.ShowRune(rune, isUnlock: true);
        DetailRuneDesc.Text = rune.GetDoc();
    }

    public void Select()
    {
        // Choose takes card and rune together; the card is passed back as it was. Listeners run
        // after this, so they find the new rune on the job.
        Inheritance.Choose(Job, Job.InheritCard, SelectRune);
        EquipChanged?.Invoke();
        Close();
    }

    protected override void OnStarted()
    {
        (AllCards, AllRunes, SelectRune) =
            (Inheritance.GeneratorDataCard(Job.jobType), Inheritance.GeneratorDataRune(Job.jobType), Job.InheritRune);
        CardWindow.SetActive(IsShowCard);
        RuneWindow.SetActive(!IsShowCard);
        // An id of 0 or below means that the job has no rune, and the item is hidden.
        Inherited.Object.SetActive(Job.InheritRune > 0);
        if (Job.InheritRune > 0 && ConfigureManager.Instance.GetRune(Job.InheritRune) is { } rune)
        {
            Inherited.ShowItem(rune);
        }

        if (!IsShowCard)
        {
            RuneGrid.Picked += place => ShowRuneDetail(ConfigureManager.Instance.GetRune(page[place].id)!);
            // A page holds two full rows: a grid of 5 columns gives 10 runes a page.
            Pager.Open(AllRunes.Count, Rows * RuneGrid.Columns, ShowRune);
            return;
        }

        CardText.SetTextByKey(Job.InheritCard > 0 ? "UIInheritedCard" : "UINoInheritedCard");
        Card.Object.SetActive(Job.InheritCard > 0);
        // Without an inherited card the look-up yields the default instead of throwing, and the
        // card's object is already hidden.
        Card.ShowCard(ConfigureManager.Instance.GetAllCard()!.GetValueOrDefault(Job.InheritCard));
    }

    private void ShowRune()
    {
        // Replaced before the grid is filled, since the cell callback and the pick handler both
        // read it.
        page = [.. Pager.OnPage(AllRunes)];
        seenJustNow.Clear();
        // Each rune on the page is passed to See once per showing. AddRange runs the lazy query
        // right here, so the ids are complete before any cell asks for them.
        seenJustNow.AddRange(page.Where(Inheritance.See).Select(static entry => entry.id));
        RuneGrid.Show(page.Count, (cell, place) =>
        {
            var (view, entry) = (cell.Get<RuneBookItemView>()!, page[place]);
            view.ShowRune(ConfigureManager.Instance.GetRune(entry.id)!, entry.unLock == 1);
            // A locked rune is drawn but cannot be clicked, which matters because ShowRuneDetail
            // draws whatever it gets as unlocked.
            view.ClickBtn.Interactable = entry.unLock == 1;
            // Marks the rune stored on the job, not the one just picked.
            view.Light.SetActive(entry.unLock == 1 && entry.id == Job.InheritRune);
            view.ImgIsNew.Enabled = seenJustNow.Contains(entry.id);
        });
    }
}
