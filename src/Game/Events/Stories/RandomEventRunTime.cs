namespace Dusmere.Game;

/// <summary>A story, as far as telling it needs its row.</summary>
public sealed record RandomEventRunTime(int Id, string Name, int Weight, int StoryBoardId)
{
    public void Run()
    {
        Debug.Log($"EventId: {Id} Name:{Name} StartStoryBoardID:{StoryBoardId}");
        RandomEventStoryBoardManager.Instance.RunStoryBoard(StoryBoardId);
    }
}
