/*
 * Shows the stories as a grid of buttons, 30 to a page, and starts the one that is tapped. Turn
 * does all the drawing: it settles the page number, removes the old buttons and makes new ones,
 * and OnStarted calls it with 0 for the first page. A tap leads to Run.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>All stories, page by page. The chosen one is told at once, whatever the map would have offered.</summary>
[TemplatePath("Debug/DebugRandomEventWindow")]
public sealed class RandomEventDebugUI : PopupWindow, IDeveloperWindow
{
    private const int RowNum = 6;
    private const int PageRows = 5;
    private const int PageSize = RowNum * PageRows;

    private readonly List<SceneObject> _allItems = [];
    private int _currentPage;

    public RandomEventDebugUI() => isOpaque = false;

    public Template Entry { get; set; } = null!;

    public SceneObject Grid { get; set; } = null!;

    public Label PageNumber { get; set; } = null!;

    private static OrderedDictionary<int, ProtoConfig.RandomEvent> Events => ConfigureManager.Instance.GetAllRandomEvents();

    public void Turn(int pages)
    {
        // Taking one off keeps a full last page from adding an empty one: 60 stories give 59 / 30
        // = 1, two pages, and 61 give three. With no stories it still shows "1 / 1". The clamp
        // lets callers turn past either end.
        int last = Math.Max(Events.Count - 1, 0) / PageSize;
        _currentPage = Math.Clamp(_currentPage + pages, 0, last);
        PageNumber.Text = $"{_currentPage + 1} / {last + 1}";
        _allItems.ForEach(static item => item.DestroyNow());
        _allItems.Clear();
        foreach (var story in Events.Values.Skip(_currentPage * PageSize).Take(PageSize))
        {
            var item = Entry.Copy(Grid);
            item.Name = "Event" + story.ID;
            item.GetBelow<Label>()!.Text = $"{story.ID}. {LocalizationManager.Instance.GetString(story.name)}";
            item.Get<Button>()!.Click.Add(() => Run(story.ID));
            _allItems.Add(item);
        }
    }

    protected override void OnStarted() => Turn(0);

    private static void Run(int id)
    {
        // The popup is hidden before the story is started.
        PopupWindowManager.Instance.HidePopupWindow(true);
        RandomEventsManager.Instance.DebugRunOne(id);
    }
}
