namespace Dusmere.ProtoConfig;

/// <summary>What a page of a random event asks of the player.</summary>
public enum StoryBoardType
{
    OPTIONAL = 0,
    WORSHIP_CARD = 1,
    SEQUENCE = 2,
}
