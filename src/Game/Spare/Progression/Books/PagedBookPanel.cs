namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>One book of <see cref="UIIllustratedBook"/>: tabs, pages of a fixed size, and a closer look at what was met.</summary>
public abstract class PagedBookPanel : Component, IInterfaceElement
{
    private List<BookTab> tabs = [];
    private List<BookEntry> page = [];

    public SceneObject TabGroup { get; set; } = null!;

    public TabItem Tab { get; set; } = null!;

    /// <summary>Each cell is a button with a mark "New".</summary>
    public RecycledGrid Slots { get; set; } = null!;

    public PageTurner Pager { get; set; } = null!;

    public SceneObject ItemView { get; set; } = null!;

    /// <summary>Shuts this book alone; the cover that holds all four stays.</summary>
    public Button BtnClose { get; set; } = null!;

    public int CurrentTab { get; private set; }

    protected static ConfigureManager Tables => ConfigureManager.Instance;

    protected abstract BookType Type { get; }

    protected abstract int countItemOnePage { get; }

    public void Show() => Object.SetActive(true);

    /// <summary>Whatever was new in this book has now been seen.</summary>
    public virtual void Hide()
    {
        if (Object.ActiveSelf)
        {
            PagedBook.SetAllWatched(Type);
            Object.SetActive(false);
        }
    }

    public void CutCardTab(int tabIndex)
    {
        if (tabIndex < tabs.Count)
        {
            CurrentTab = tabIndex;
            Pager.Open(tabs[tabIndex].Entries.Count, countItemOnePage, ShowPageItems);
        }
    }

    public void HideItemView() => ItemView.SetActive(false);

    protected override void OnStarted()
    {
        tabs = PagedBook.TabsOf(Type);
        BtnClose.Click.Add(Hide);
        BookTabs.Lay(tabs, Type, TabGroup, Tab, CutCardTab);
        Slots.Picked += place =>
        {
            ItemView.SetActive(true);
            ShowItemView(page[place].Id);
        };
        CutCardTab(0);
    }

    protected abstract void ShowEntry(SceneObject cell, BookEntry entry);

    protected abstract void ShowItemView(int id);

    // On each page what was met is read from the back, the rest from the front.
    private void ShowPageItems()
    {
        var met = Pager.OnPage(tabs[CurrentTab].Entries).ToLookup(static entry => entry.IsUnlock);
        page = [.. met[true].Reverse().Concat(met[false])];
        Slots.Show(page.Count, (cell, place) =>
        {
            cell.Get<Button>()!.Interactable = page[place].IsUnlock;
            cell.Need<Image>("New").Enabled = PagedBook.IsNew(Type, page[place].Id);
            ShowEntry(cell, page[place]);
        });
    }
}
