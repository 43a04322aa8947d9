namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>The pages of all stories.</summary>
public sealed class RandomEventStoryBoardManager : Singleton<RandomEventStoryBoardManager>
{
    private readonly Dictionary<int, RandomEventStoryBoardRuntime> pages = [];

    public void Init()
    {
        foreach (int id in ConfigureManager.Instance.GetAllStoryBoard().Keys)
        {
            GetPage(id);
        }
    }

    /// <summary>A page is read when it is first asked for: a simulated run meets only a few.</summary>
    public RandomEventStoryBoardRuntime? GetPage(int id)
    {
        if (!pages.TryGetValue(id, out var page) && ConfigureManager.Instance.GetStoryBoard(id) is { } row)
        {
            pages[id] = page = new RandomEventStoryBoardRuntime(row);
        }

        return page;
    }

    public void RunStoryBoard(int StoryBoardId)
    {
        if (GetPage(StoryBoardId) is { } page)
        {
            RandomEventUIManager.Instance.Run(page);
        }
        else
        {
            Debug.LogError("Random Event can't find StoryBoardPrototype by ID:" + StoryBoardId);
        }
    }
}
