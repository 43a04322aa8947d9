namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.ProtoConfig;

/// <summary>Puts the pages that are asked for before the player, one at a time.</summary>
public sealed class RandomEventUIManager : Singleton<RandomEventUIManager>
{
    private readonly Queue<RandomEventStoryBoardRuntime> storyBoardQueue = new();
    private StoryPrompt? shown;

    public void Run(RandomEventStoryBoardRuntime runtime)
    {
        if (runtime.Type is null)
        {
            Debug.LogError($"StoryBoard {runtime.storyBoardPtt.ID} is of no known kind and is skipped");
            return;
        }

        if (shown is { IsOpen: true })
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
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnCloseRandomEvent);
        storyBoardQueue.Clear();
        shown?.Drop();
    }

    private void Show(RandomEventStoryBoardRuntime page)
    {
        string title = RandomEventsManager.Instance.GetCurrEventName();
        shown = page.Type switch
        {
            StoryBoardType.OPTIONAL => StoryPrompt.Choices(title, page, Answer),
            StoryBoardType.WORSHIP_CARD => StoryPrompt.Worship(title, page, Answer),
            _ => StoryPrompt.Sequence(title, page, CloseStoryBoard),
        };
        shown.Ask();

        void Answer(RandomEventMessage msg)
        {
            if (storyBoardQueue.TryDequeue(out var next))
            {
                Show(next);
            }

            page.OnPlayerMessage(msg);
        }
    }
}
