/*
 * Runs what the collection books have in common. OnStarted builds the tabs, lays their toggles and
 * opens the first; FreshHandBook then changes the tab and fills the grid anew. The current index
 * is the state that ties this together, since cells and clicks both find their entry through
 * Entries. A subclass names its Type, draws a cell in ShowEntry and can answer a click in Pick or
 * a new tab in OnTabShown.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>An open collection book: its tabs, and the entries of the chosen one. A book only says how an entry looks.</summary>
public abstract class UIHandBookPanelBase : PopupWindow
{
    private const float PictureLife = 0.5f;

    private List<BookTab> tabs = [];
    /// <summary>
    /// Starts at -1, so that opening tab 0 isn't taken for a repeat. Entries can't be read until a
    /// tab is open.
    /// </summary>
    private int _curIndex = -1;

    public SceneObject TabContainer { get; set; } = null!;

    public TabItem Tab { get; set; } = null!;

    public RecycledGrid ItemContainer { get; set; } = null!;

    /// <summary>How much of the tab is filled.</summary>
    public LocalizedText TextCount { get; set; } = null!;

    public abstract BookType Type { get; }

    protected IReadOnlyList<BookEntry> Entries => tabs[_curIndex].Entries;

    protected static ConfigureManager Tables => ConfigureManager.Instance;

    public void FreshHandBook(int index)
    {
        if (index == _curIndex)
        {
            return;
        }

        // Set first, because the count and the cells below read Entries, which goes by this index.
        _curIndex = index;
        TextCount.SetTextByKey("UIBookFilled", tabs[index].Unlocked, Entries.Count);
        ItemContainer.Show(Entries.Count, FillCell);
        OnTabShown();
    }

    protected static string Text(string? key) => LocalizationManager.Instance.GetString(key);

    protected override void OnStarted()
    {
        tabs = BookTab.AllOf(Type);
        BookTabs.Lay(tabs, Type, TabContainer, Tab, FreshHandBook);
        // The entry is looked up at the click, so one subscription serves whichever tab is open.
        ItemContainer.Picked += place => Pick(Entries[place]);
        // The first toggle was switched on silently, so its page has to be opened here.
        FreshHandBook(0);
    }

    protected abstract void ShowEntry(SceneObject cell, BookEntry entry);

    protected virtual void Pick(BookEntry entry)
    {
    }

    protected virtual void OnTabShown()
    {
    }

    private void FillCell(SceneObject cell, int place)
    {
        if (place % ItemContainer.Columns == 0)
        {
            SpriteSets.ForgetUnseen(PictureLife);
        }

        ShowEntry(cell, Entries[place]);
    }
}
