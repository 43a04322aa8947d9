namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.ProtoConfig;

/// <summary>Puts the pages that are asked for before the player, one at a time.</summary>
public sealed class RandomEventUIManager : Singleton<RandomEventUIManager>
{
    private readonly Queue<RandomEventStoryBoardRuntime> storyBoardQueue = new();
    private RandomEventBaseUIManager? currUIManager;

    public void Run(RandomEventStoryBoardRuntime runtime)
    {
        if (runtime.GetStoryBoardType() is null)
        {
            Debug.LogError($"StoryBoard {runtime.storyBoardPtt.ID} is of no known kind and is skipped");
            return;
        }

        if (currUIManager is { IsOpen: true })
        {
            storyBoardQueue.Enqueue(runtime);
            return;
        }

        // What still waits behind a page that went with its scene belongs to a story that is over.
        storyBoardQueue.Clear();
        Show(runtime);
    }

    /// <summary>The story is over; this is a moment at which the run is saved.</summary>
    public void CloseStoryBoard()
    {
        RandomEventsManager.Instance.KeepPage(0);
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnCloseRandomEvent);
        storyBoardQueue.Clear();
        currUIManager?.Drop();
    }

    private void Show(RandomEventStoryBoardRuntime page)
    {
        string title = RandomEventsManager.Instance.GetCurrEventName();
        currUIManager = page.GetStoryBoardType() switch
        {
            StoryBoardType.OPTIONAL => new RandomEventOptionaUIManager(title, page, Answer),
            StoryBoardType.WORSHIP_CARD => new RandomEventWorshipCardUIManager(title, page, Answer),
            _ => new RandomEventSequenceUIManager(title, page, CloseStoryBoard),
        };
        currUIManager.Ask();

        void Answer(RandomEventMessage msg)
        {
            RandomEventsManager.Instance.OnAnswer(page.storyBoardPtt.ID);
            UIClosed();
            page.OnPlayerMessage(msg);
        }
    }

    private void UIClosed()
    {
        if (storyBoardQueue.TryDequeue(out var next))
        {
            Show(next);
        }
    }
}
